import Drawing from 'lucide-react-native/icons/ellipsis-vertical';
import { drawIcon, drawOldIcon } from './drawIcon';

export const MoreVertical = drawOldIcon(Drawing);
export const MoreVerticalIcon = drawIcon(Drawing);
