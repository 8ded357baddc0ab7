import Drawing from 'lucide-react-native/icons/coins';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Coins = drawOldIcon(Drawing);
export const CoinsIcon = drawIcon(Drawing);
