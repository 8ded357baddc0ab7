/*
 * Wraps lucide's arrow-up drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/arrow-up';
import { drawOldIcon } from './drawIcon';

export const ArrowUp = drawOldIcon(Drawing);
