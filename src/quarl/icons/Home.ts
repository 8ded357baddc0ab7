/*
 * Wraps lucide's house drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/house';
import { drawOldIcon } from './drawIcon';

export const Home = drawOldIcon(Drawing);
