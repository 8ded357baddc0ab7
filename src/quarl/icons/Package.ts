/*
 * Wraps lucide's package drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/package';
import { drawOldIcon } from './drawIcon';

export const Package = drawOldIcon(Drawing);
