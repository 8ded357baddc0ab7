import Drawing from 'lucide-react-native/icons/hand-coins';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Settlement = drawOldIcon(Drawing);
export const SettlementIcon = drawIcon(Drawing);
