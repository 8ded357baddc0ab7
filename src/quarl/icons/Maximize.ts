/*
 * Wraps lucide's maximize-2 drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/maximize-2';
import { drawOldIcon } from './drawIcon';

export const Maximize = drawOldIcon(Drawing);
