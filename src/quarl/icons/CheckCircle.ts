import Drawing from 'lucide-react-native/icons/circle-check';
import { drawIcon, drawOldIcon } from './drawIcon';

export const CheckCircle = drawOldIcon(Drawing);
export const CheckCircleIcon = drawIcon(Drawing);
