/*
 * Wraps lucide's circle-check drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/circle-check';
import { drawOldIcon } from './drawIcon';

export const CheckCircle = drawOldIcon(Drawing);
