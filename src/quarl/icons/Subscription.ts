/*
 * Offers lucide's repeat drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/repeat';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Subscription = drawOldIcon(Drawing);
export const SubscriptionIcon = drawIcon(Drawing);
