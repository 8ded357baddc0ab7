/*
 * Offers lucide's wallet drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/wallet';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Wallet = drawOldIcon(Drawing);
export const WalletIcon = drawIcon(Drawing);
