import Drawing from 'lucide-react-native/icons/server';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Server = drawOldIcon(Drawing);
export const ServerIcon = drawIcon(Drawing);
