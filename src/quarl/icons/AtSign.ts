/*
 * Wraps lucide's at-sign drawing as an icon coloured by theme token.
 */
import Drawing from 'lucide-react-native/icons/at-sign';
import { drawIcon } from './drawIcon';

export const AtSignIcon = drawIcon(Drawing);
