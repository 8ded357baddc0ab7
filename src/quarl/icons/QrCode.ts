/*
 * Offers lucide's qr-code drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/qr-code';
import { drawIcon, drawOldIcon } from './drawIcon';

export const QrCode = drawOldIcon(Drawing);
export const QrCodeIcon = drawIcon(Drawing);
