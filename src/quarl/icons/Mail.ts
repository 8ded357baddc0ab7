/*
 * Offers lucide's mail drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/mail';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Mail = drawOldIcon(Drawing);
export const MailIcon = drawIcon(Drawing);
