import Drawing from 'lucide-react-native/icons/circle-alert';
import { drawIcon, drawOldIcon } from './drawIcon';

export const AlertCircle = drawOldIcon(Drawing);
export const AlertCircleIcon = drawIcon(Drawing);
