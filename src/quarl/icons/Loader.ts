import Drawing from 'lucide-react-native/icons/loader-circle';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Loader = drawOldIcon(Drawing);
export const LoaderIcon = drawIcon(Drawing);
