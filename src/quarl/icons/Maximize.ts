import Drawing from 'lucide-react-native/icons/maximize-2';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Maximize = drawOldIcon(Drawing);
export const MaximizeIcon = drawIcon(Drawing);
