/*
 * Wraps lucide's send drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/send';
import { drawOldIcon } from './drawIcon';

export const Navigation = drawOldIcon(Drawing);
