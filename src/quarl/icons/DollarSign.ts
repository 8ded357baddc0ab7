/*
 * Wraps lucide's dollar-sign drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/dollar-sign';
import { drawOldIcon } from './drawIcon';

export const DollarSign = drawOldIcon(Drawing);
