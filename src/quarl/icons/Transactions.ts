/*
 * Offers lucide's arrow-left-right drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/arrow-left-right';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Transactions = drawOldIcon(Drawing);
export const TransactionsIcon = drawIcon(Drawing);
