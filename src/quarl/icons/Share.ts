/*
 * Offers lucide's share-2 drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/share-2';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Share = drawOldIcon(Drawing);
export const ShareIcon = drawIcon(Drawing);
