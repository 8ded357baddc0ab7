// What can be done while a browser still loads all that draws: it runs before the rest of the app.
import '#/platform/libraryReplacements/reactNamespace';
import { initialiseServices } from './initialiseServices';
import { prefetchStart } from './prefetch';

initialiseServices();
// Whatever fails is asked for again by who needs it, and the user hears of that.
prefetchStart().catch(() => {});
