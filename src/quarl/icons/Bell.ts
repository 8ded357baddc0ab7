/*
 * Offers lucide's bell drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/bell';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Bell = drawOldIcon(Drawing);
export const BellIcon = drawIcon(Drawing);
