/*
 * Wraps lucide's upload drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/upload';
import { drawOldIcon } from './drawIcon';

export const Upload = drawOldIcon(Drawing);
