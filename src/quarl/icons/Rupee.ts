/*
 * Offers lucide's indian-rupee drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/indian-rupee';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Rupee = drawOldIcon(Drawing);
export const RupeeIcon = drawIcon(Drawing);
