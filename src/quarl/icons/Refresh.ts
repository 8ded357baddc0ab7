/*
 * Offers lucide's refresh-cw drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/refresh-cw';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Refresh = drawOldIcon(Drawing);
export const RefreshIcon = drawIcon(Drawing);
