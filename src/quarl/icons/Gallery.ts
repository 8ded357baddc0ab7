/*
 * Wraps lucide's image drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/image';
import { drawOldIcon } from './drawIcon';

export const Gallery = drawOldIcon(Drawing);
