import Drawing from 'lucide-react-native/icons/package';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Package = drawOldIcon(Drawing);
export const PackageIcon = drawIcon(Drawing);
