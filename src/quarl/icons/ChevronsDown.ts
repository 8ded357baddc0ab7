import Drawing from 'lucide-react-native/icons/chevrons-down';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ChevronsDown = drawOldIcon(Drawing);
export const ChevronsDownIcon = drawIcon(Drawing);
