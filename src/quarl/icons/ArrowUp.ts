import Drawing from 'lucide-react-native/icons/arrow-up';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ArrowUp = drawOldIcon(Drawing);
export const ArrowUpIcon = drawIcon(Drawing);
