/*
 * Wraps lucide's layout-grid drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/layout-grid';
import { drawOldIcon } from './drawIcon';

export const Grid = drawOldIcon(Drawing);
