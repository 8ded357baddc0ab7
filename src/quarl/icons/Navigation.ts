import Drawing from 'lucide-react-native/icons/send';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Navigation = drawOldIcon(Drawing);
export const NavigationIcon = drawIcon(Drawing);
