import Drawing from 'lucide-react-native/icons/box';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Box = drawOldIcon(Drawing);
export const BoxIcon = drawIcon(Drawing);
