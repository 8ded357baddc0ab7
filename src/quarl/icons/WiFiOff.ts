import Drawing from 'lucide-react-native/icons/wifi-off';
import { drawIcon, drawOldIcon } from './drawIcon';

export const WiFiOff = drawOldIcon(Drawing);
export const WiFiOffIcon = drawIcon(Drawing);
