import Drawing from 'lucide-react-native/icons/minimize-2';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Minimize = drawOldIcon(Drawing);
export const MinimizeIcon = drawIcon(Drawing);
