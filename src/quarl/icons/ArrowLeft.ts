/*
 * Wraps lucide's arrow-left drawing as an icon coloured by theme token.
 */
import Drawing from 'lucide-react-native/icons/arrow-left';
import { drawIcon } from './drawIcon';

export const ArrowLeftIcon = drawIcon(Drawing);
