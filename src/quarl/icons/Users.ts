/*
 * Wraps lucide's users drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/users';
import { drawOldIcon } from './drawIcon';

export const Users = drawOldIcon(Drawing);
