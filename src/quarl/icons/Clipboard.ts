import Drawing from 'lucide-react-native/icons/clipboard';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Clipboard = drawOldIcon(Drawing);
export const ClipboardIcon = drawIcon(Drawing);
