/*
 * Wraps lucide's cloud-upload drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/cloud-upload';
import { drawOldIcon } from './drawIcon';

export const UploadCloud = drawOldIcon(Drawing);
