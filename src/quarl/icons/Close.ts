/*
 * Offers lucide's x drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/x';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Close = drawOldIcon(Drawing);
export const CloseIcon = drawIcon(Drawing);
