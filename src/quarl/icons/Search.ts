/*
 * Offers lucide's search drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/search';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Search = drawOldIcon(Drawing);
export const SearchIcon = drawIcon(Drawing);
