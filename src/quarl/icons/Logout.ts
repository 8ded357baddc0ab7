/*
 * Offers lucide's log-out drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/log-out';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Logout = drawOldIcon(Drawing);
export const LogoutIcon = drawIcon(Drawing);
