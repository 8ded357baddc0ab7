/*
 * Wraps lucide's arrow-down drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/arrow-down';
import { drawOldIcon } from './drawIcon';

export const ArrowDown = drawOldIcon(Drawing);
