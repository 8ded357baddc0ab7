/*
 * Wraps lucide's circle-x drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/circle-x';
import { drawOldIcon } from './drawIcon';

export const Failure = drawOldIcon(Drawing);
