/*
 * Wraps lucide's clock drawing as an icon coloured by theme token.
 */
import Drawing from 'lucide-react-native/icons/clock';
import { drawIcon } from './drawIcon';

export const ClockIcon = drawIcon(Drawing);
