import Drawing from 'lucide-react-native/icons/zap';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Flash = drawOldIcon(Drawing);
export const FlashIcon = drawIcon(Drawing);
