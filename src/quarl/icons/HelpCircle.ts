/*
 * Offers lucide's circle-question-mark drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/circle-question-mark';
import { drawIcon, drawOldIcon } from './drawIcon';

export const HelpCircle = drawOldIcon(Drawing);
export const HelpCircleIcon = drawIcon(Drawing);
