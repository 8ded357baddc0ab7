/*
 * Offers lucide's trash-2 drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/trash-2';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Trash = drawOldIcon(Drawing);
export const TrashIcon = drawIcon(Drawing);
