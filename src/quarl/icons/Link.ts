import Drawing from 'lucide-react-native/icons/link';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Link = drawOldIcon(Drawing);
export const LinkIcon = drawIcon(Drawing);
