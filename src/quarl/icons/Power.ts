/*
 * Wraps lucide's power drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/power';
import { drawOldIcon } from './drawIcon';

export const Power = drawOldIcon(Drawing);
