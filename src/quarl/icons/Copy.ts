import Drawing from 'lucide-react-native/icons/copy';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Copy = drawOldIcon(Drawing);
export const CopyIcon = drawIcon(Drawing);
