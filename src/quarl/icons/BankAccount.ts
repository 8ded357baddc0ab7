/*
 * Offers lucide's landmark drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/landmark';
import { drawIcon, drawOldIcon } from './drawIcon';

export const BankAccount = drawOldIcon(Drawing);
export const BankAccountIcon = drawIcon(Drawing);
