/*
 * Offers lucide's settings drawing with either `fill` or a theme `color`.
 */
import Drawing from 'lucide-react-native/icons/settings';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Settings = drawOldIcon(Drawing);
export const SettingsIcon = drawIcon(Drawing);
