import Drawing from 'lucide-react-native/icons/eye-off';
import { drawIcon, drawOldIcon } from './drawIcon';

export const EyeOff = drawOldIcon(Drawing);
export const EyeOffIcon = drawIcon(Drawing);
