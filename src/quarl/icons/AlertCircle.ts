/*
 * Wraps lucide's circle-alert drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/circle-alert';
import { drawOldIcon } from './drawIcon';

export const AlertCircle = drawOldIcon(Drawing);
