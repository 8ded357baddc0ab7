/*
 * Wraps lucide's wifi drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/wifi';
import { drawOldIcon } from './drawIcon';

export const WiFiOn = drawOldIcon(Drawing);
