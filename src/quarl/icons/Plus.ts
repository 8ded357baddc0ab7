import Drawing from 'lucide-react-native/icons/plus';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Plus = drawOldIcon(Drawing);
export const PlusIcon = drawIcon(Drawing);
