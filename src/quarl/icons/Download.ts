/*
 * Offers lucide's download drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/download';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Download = drawOldIcon(Drawing);
export const DownloadIcon = drawIcon(Drawing);
