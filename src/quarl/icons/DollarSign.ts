import Drawing from 'lucide-react-native/icons/dollar-sign';
import { drawIcon, drawOldIcon } from './drawIcon';

export const DollarSign = drawOldIcon(Drawing);
export const DollarSignIcon = drawIcon(Drawing);
