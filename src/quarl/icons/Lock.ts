/*
 * Offers lucide's lock drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/lock';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Lock = drawOldIcon(Drawing);
export const LockIcon = drawIcon(Drawing);
