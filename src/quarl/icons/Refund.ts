import Drawing from 'lucide-react-native/icons/undo-2';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Refund = drawOldIcon(Drawing);
export const RefundIcon = drawIcon(Drawing);
