import Drawing from 'lucide-react-native/icons/calendar';
import { drawIcon, drawOldIcon } from './drawIcon';

export const Calendar = drawOldIcon(Drawing);
export const CalendarIcon = drawIcon(Drawing);
