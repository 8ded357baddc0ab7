/*
 * Wraps lucide's monitor drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/monitor';
import { drawOldIcon } from './drawIcon';

export const Monitor = drawOldIcon(Drawing);
