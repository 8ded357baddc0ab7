/*
 * Wraps lucide's loader-circle drawing, coloured through `fill`; it doesn't turn by itself.
 */
import Drawing from 'lucide-react-native/icons/loader-circle';
import { drawOldIcon } from './drawIcon';

export const Loader = drawOldIcon(Drawing);
