import Drawing from 'lucide-react-native/icons/eye';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Eye = drawOldIcon(Drawing);
export const EyeIcon = drawIcon(Drawing);
