import Drawing from 'lucide-react-native/icons/at-sign';
import { drawIcon, drawOldIcon } from './drawIcon';

export const AtSign = drawOldIcon(Drawing);
export const AtSignIcon = drawIcon(Drawing);
