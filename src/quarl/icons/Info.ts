/*
 * Offers lucide's info drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/info';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Info = drawOldIcon(Drawing);
export const InfoIcon = drawIcon(Drawing);
