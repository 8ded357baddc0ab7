/*
 * Offers lucide's square-mouse-pointer drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/square-mouse-pointer';
import { drawIcon, drawOldIcon } from './drawIcon';

export const PaymentButton = drawOldIcon(Drawing);
export const PaymentButtonIcon = drawIcon(Drawing);
