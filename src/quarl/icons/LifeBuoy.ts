import Drawing from 'lucide-react-native/icons/life-buoy';
import { drawIcon, drawOldIcon } from './drawIcon';

export const LifeBuoy = drawOldIcon(Drawing);
export const LifeBuoyIcon = drawIcon(Drawing);
