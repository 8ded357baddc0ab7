/*
 * Wraps lucide's ellipsis-vertical drawing as an icon coloured by theme token.
 */
import Drawing from 'lucide-react-native/icons/ellipsis-vertical';
import { drawIcon } from './drawIcon';

export const MoreVerticalIcon = drawIcon(Drawing);
