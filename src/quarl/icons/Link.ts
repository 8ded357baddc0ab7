/*
 * Wraps lucide's link drawing as an icon, unlike the text component Link.
 */
import Drawing from 'lucide-react-native/icons/link';
import { drawOldIcon } from './drawIcon';

export const Link = drawOldIcon(Drawing);
