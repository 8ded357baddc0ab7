/*
 * Offers lucide's link-2 drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/link-2';
import { drawIcon, drawOldIcon } from './drawIcon';

export const PaymentLink = drawOldIcon(Drawing);
export const PaymentLinkIcon = drawIcon(Drawing);
