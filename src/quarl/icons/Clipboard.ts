/*
 * Wraps lucide's clipboard drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/clipboard';
import { drawOldIcon } from './drawIcon';

export const Clipboard = drawOldIcon(Drawing);
