import Drawing from 'lucide-react-native/icons/user-round-cog';
import { drawIcon, drawOldIcon } from './drawIcon';

export const UserSwitch = drawOldIcon(Drawing);
export const UserSwitchIcon = drawIcon(Drawing);
