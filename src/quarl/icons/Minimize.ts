/*
 * Wraps lucide's minimize-2 drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/minimize-2';
import { drawOldIcon } from './drawIcon';

export const Minimize = drawOldIcon(Drawing);
