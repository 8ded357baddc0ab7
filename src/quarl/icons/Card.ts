/*
 * Wraps lucide's credit-card drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/credit-card';
import { drawOldIcon } from './drawIcon';

export const Card = drawOldIcon(Drawing);
