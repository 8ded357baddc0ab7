/*
 * Wraps lucide's life-buoy drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/life-buoy';
import { drawOldIcon } from './drawIcon';

export const LifeBuoy = drawOldIcon(Drawing);
