/*
 * Wraps lucide's shopping-cart drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/shopping-cart';
import { drawOldIcon } from './drawIcon';

export const ShoppingCart = drawOldIcon(Drawing);
