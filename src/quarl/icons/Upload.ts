import Drawing from 'lucide-react-native/icons/upload';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Upload = drawOldIcon(Drawing);
export const UploadIcon = drawIcon(Drawing);
