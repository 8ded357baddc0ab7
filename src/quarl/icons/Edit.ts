/*
 * Wraps lucide's pencil drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/pencil';
import { drawOldIcon } from './drawIcon';

export const Edit = drawOldIcon(Drawing);
