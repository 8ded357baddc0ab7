/*
 * Wraps lucide's undo-2 drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/undo-2';
import { drawOldIcon } from './drawIcon';

export const Refund = drawOldIcon(Drawing);
