/** Loading this module adds the Hindi texts. Nothing offers another language yet, so nothing does. */
import { addTexts } from './catalogues';
import hindi from './hindi.json';

addTexts('hindi', hindi);
