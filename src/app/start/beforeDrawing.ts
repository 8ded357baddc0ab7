// What can be done while a browser still loads all that draws: it runs before the rest of the app.
import '#/platform/libraryReplacements/reactNamespace';
import { initialiseServices } from './initialiseServices';
import { prefetchStart } from './prefetch';

initialiseServices();
// A request that fails here is sent again by the screen that needs it, which also tells the user.
prefetchStart().catch(() => {});
