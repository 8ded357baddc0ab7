/*
 * Wraps lucide's coins drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/coins';
import { drawOldIcon } from './drawIcon';

export const Coins = drawOldIcon(Drawing);
