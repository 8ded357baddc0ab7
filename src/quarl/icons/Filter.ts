/*
 * Offers lucide's list-filter drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/list-filter';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Filter = drawOldIcon(Drawing);
export const FilterIcon = drawIcon(Drawing);
