/*
 * Offers lucide's chevron-down drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/chevron-down';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ChevronDown = drawOldIcon(Drawing);
export const ChevronDownIcon = drawIcon(Drawing);
