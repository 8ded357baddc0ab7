import Drawing from 'lucide-react-native/icons/circle-x';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Failure = drawOldIcon(Drawing);
export const FailureIcon = drawIcon(Drawing);
