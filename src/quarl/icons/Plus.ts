/*
 * Wraps lucide's plus drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/plus';
import { drawOldIcon } from './drawIcon';

export const Plus = drawOldIcon(Drawing);
