/*
 * Wraps lucide's phone drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/phone';
import { drawOldIcon } from './drawIcon';

export const Phone = drawOldIcon(Drawing);
