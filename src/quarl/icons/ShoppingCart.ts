import Drawing from 'lucide-react-native/icons/shopping-cart';
import { drawIcon, drawOldIcon } from './drawIcon';

export const ShoppingCart = drawOldIcon(Drawing);
export const ShoppingCartIcon = drawIcon(Drawing);
