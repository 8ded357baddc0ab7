/*
 * Wraps lucide's hand-coins drawing as an icon coloured by theme token.
 */
import Drawing from 'lucide-react-native/icons/hand-coins';
import { drawIcon } from './drawIcon';

export const SettlementIcon = drawIcon(Drawing);
