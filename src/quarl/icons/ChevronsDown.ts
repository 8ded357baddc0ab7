/*
 * Wraps lucide's chevrons-down drawing as an icon coloured by theme token.
 */
import Drawing from 'lucide-react-native/icons/chevrons-down';
import { drawIcon } from './drawIcon';

export const ChevronsDownIcon = drawIcon(Drawing);
