/*
 * Wraps lucide's user drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/user';
import { drawOldIcon } from './drawIcon';

export const User = drawOldIcon(Drawing);
