/*
 * Offers lucide's panels-top-left drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/panels-top-left';
import { drawIcon, drawOldIcon } from './drawIcon';

export const PaymentPage = drawOldIcon(Drawing);
export const PaymentPageIcon = drawIcon(Drawing);
