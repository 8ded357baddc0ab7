/*
 * Wraps lucide's eye-off drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/eye-off';
import { drawOldIcon } from './drawIcon';

export const EyeOff = drawOldIcon(Drawing);
