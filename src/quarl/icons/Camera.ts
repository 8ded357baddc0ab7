import Drawing from 'lucide-react-native/icons/camera';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Camera = drawOldIcon(Drawing);
export const CameraIcon = drawIcon(Drawing);
