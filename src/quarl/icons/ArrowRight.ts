/*
 * Offers lucide's arrow-right drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/arrow-right';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ArrowRight = drawOldIcon(Drawing);
export const ArrowRightIcon = drawIcon(Drawing);
