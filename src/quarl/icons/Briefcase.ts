/*
 * Offers lucide's briefcase drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/briefcase';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Briefcase = drawOldIcon(Drawing);
export const BriefcaseIcon = drawIcon(Drawing);
