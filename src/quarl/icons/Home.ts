import Drawing from 'lucide-react-native/icons/house';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Home = drawOldIcon(Drawing);
export const HomeIcon = drawIcon(Drawing);
