import Drawing from 'lucide-react-native/icons/user';
import { drawIcon, drawOldIcon } from './drawIcon';

export const User = drawOldIcon(Drawing);
export const UserIcon = drawIcon(Drawing);
