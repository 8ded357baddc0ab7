/*
 * Wraps lucide's eye drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/eye';
import { drawOldIcon } from './drawIcon';

export const Eye = drawOldIcon(Drawing);
