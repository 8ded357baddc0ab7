/*
 * Offers lucide's file-text drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/file-text';
import { drawIcon, drawOldIcon } from './drawIcon';

export const File = drawOldIcon(Drawing);
export const FileIcon = drawIcon(Drawing);
