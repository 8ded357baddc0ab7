/*
 * Offers lucide's chevron-right drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/chevron-right';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ChevronRight = drawOldIcon(Drawing);
export const ChevronRightIcon = drawIcon(Drawing);
