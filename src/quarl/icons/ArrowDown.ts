import Drawing from 'lucide-react-native/icons/arrow-down';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ArrowDown = drawOldIcon(Drawing);
export const ArrowDownIcon = drawIcon(Drawing);
