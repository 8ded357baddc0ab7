/*
 * Wraps lucide's list drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/list';
import { drawOldIcon } from './drawIcon';

export const Bars = drawOldIcon(Drawing);
