/*
 * Wraps lucide's camera drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/camera';
import { drawOldIcon } from './drawIcon';

export const Camera = drawOldIcon(Drawing);
