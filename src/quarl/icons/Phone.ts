import Drawing from 'lucide-react-native/icons/phone';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Phone = drawOldIcon(Drawing);
export const PhoneIcon = drawIcon(Drawing);
