/*
 * Wraps lucide's user-round-cog drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/user-round-cog';
import { drawOldIcon } from './drawIcon';

export const UserSwitch = drawOldIcon(Drawing);
