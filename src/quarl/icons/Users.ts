import Drawing from 'lucide-react-native/icons/users';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Users = drawOldIcon(Drawing);
export const UsersIcon = drawIcon(Drawing);
