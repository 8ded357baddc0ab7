import Drawing from 'lucide-react-native/icons/star';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Star = drawOldIcon(Drawing);
export const StarIcon = drawIcon(Drawing);
