import Drawing from 'lucide-react-native/icons/credit-card';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Card = drawOldIcon(Drawing);
export const CardIcon = drawIcon(Drawing);
