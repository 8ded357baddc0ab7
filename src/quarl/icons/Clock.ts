import Drawing from 'lucide-react-native/icons/clock';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Clock = drawOldIcon(Drawing);
export const ClockIcon = drawIcon(Drawing);
