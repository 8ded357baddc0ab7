import Drawing from 'lucide-react-native/icons/pencil';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Edit = drawOldIcon(Drawing);
export const EditIcon = drawIcon(Drawing);
