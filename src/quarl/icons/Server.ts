/*
 * Wraps lucide's server drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/server';
import { drawOldIcon } from './drawIcon';

export const Server = drawOldIcon(Drawing);
