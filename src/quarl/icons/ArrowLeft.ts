import Drawing from 'lucide-react-native/icons/arrow-left';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ArrowLeft = drawOldIcon(Drawing);
export const ArrowLeftIcon = drawIcon(Drawing);
