/*
 * Wraps lucide's feather drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/feather';
import { drawOldIcon } from './drawIcon';

export const Feather = drawOldIcon(Drawing);
