import Drawing from 'lucide-react-native/icons/image';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Gallery = drawOldIcon(Drawing);
export const GalleryIcon = drawIcon(Drawing);
