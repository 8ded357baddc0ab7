/*
 * Wraps lucide's zap drawing as an icon coloured by theme token.
 */
import Drawing from 'lucide-react-native/icons/zap';
import { drawIcon } from './drawIcon';

export const FlashIcon = drawIcon(Drawing);
