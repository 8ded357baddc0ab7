/*
 * Offers lucide's chevron-left drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/chevron-left';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ChevronLeft = drawOldIcon(Drawing);
export const ChevronLeftIcon = drawIcon(Drawing);
