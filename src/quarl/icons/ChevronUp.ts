/*
 * Offers lucide's chevron-up drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/chevron-up';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ChevronUp = drawOldIcon(Drawing);
export const ChevronUpIcon = drawIcon(Drawing);
