import Drawing from 'lucide-react-native/icons/feather';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Feather = drawOldIcon(Drawing);
export const FeatherIcon = drawIcon(Drawing);
