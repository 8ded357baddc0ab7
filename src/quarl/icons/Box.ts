/*
 * Wraps lucide's box drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/box';
import { drawOldIcon } from './drawIcon';

export const Box = drawOldIcon(Drawing);
