import Drawing from 'lucide-react-native/icons/monitor';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Monitor = drawOldIcon(Drawing);
export const MonitorIcon = drawIcon(Drawing);
