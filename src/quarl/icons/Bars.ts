import Drawing from 'lucide-react-native/icons/list';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Bars = drawOldIcon(Drawing);
export const BarsIcon = drawIcon(Drawing);
