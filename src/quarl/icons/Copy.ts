/*
 * Wraps lucide's copy drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/copy';
import { drawOldIcon } from './drawIcon';

export const Copy = drawOldIcon(Drawing);
