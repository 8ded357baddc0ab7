/*
 * Wraps lucide's calendar drawing as an icon coloured through `fill`.
 */
import Drawing from 'lucide-react-native/icons/calendar';
import { drawOldIcon } from './drawIcon';

export const Calendar = drawOldIcon(Drawing);
