import Drawing from 'lucide-react-native/icons/cloud-upload';
import { drawIcon, drawOldIcon } from './drawIcon';

export const UploadCloud = drawOldIcon(Drawing);
export const UploadCloudIcon = drawIcon(Drawing);
