import Drawing from 'lucide-react-native/icons/layout-grid';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Grid = drawOldIcon(Drawing);
export const GridIcon = drawIcon(Drawing);
