import Drawing from 'lucide-react-native/icons/wifi';
import { drawIcon, drawOldIcon } from './drawIcon';

export const WiFiOn = drawOldIcon(Drawing);
export const WiFiOnIcon = drawIcon(Drawing);
