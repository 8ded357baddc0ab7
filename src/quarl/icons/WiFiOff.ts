/*
 * Wraps lucide's wifi-off drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/wifi-off';
import { drawOldIcon } from './drawIcon';

export const WiFiOff = drawOldIcon(Drawing);
