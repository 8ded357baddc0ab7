/*
 * Offers lucide's external-link drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/external-link';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ExternalLink = drawOldIcon(Drawing);
export const ExternalLinkIcon = drawIcon(Drawing);
