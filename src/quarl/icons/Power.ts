import Drawing from 'lucide-react-native/icons/power';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Power = drawOldIcon(Drawing);
export const PowerIcon = drawIcon(Drawing);
