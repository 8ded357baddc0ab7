/*
 * Wraps lucide's star drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/star';
import { drawOldIcon } from './drawIcon';

export const Star = drawOldIcon(Drawing);
