/*
 * Wraps lucide's circle-check-big drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/circle-check-big';
import { drawOldIcon } from './drawIcon';

export const Success = drawOldIcon(Drawing);
