/*
 * Offers lucide's message-square-text drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/message-square-text';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Message = drawOldIcon(Drawing);
export const MessageIcon = drawIcon(Drawing);
