import Drawing from 'lucide-react-native/icons/circle-check-big';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Success = drawOldIcon(Drawing);
export const SuccessIcon = drawIcon(Drawing);
