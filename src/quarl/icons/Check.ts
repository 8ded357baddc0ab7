/*
 * Offers lucide's check drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/check';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Check = drawOldIcon(Drawing);
export const CheckIcon = drawIcon(Drawing);
