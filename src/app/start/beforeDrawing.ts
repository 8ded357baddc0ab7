// What is done before anything is drawn: the entry imports it ahead of the rest of the app.
import { finishSignOut } from './finishSignOut';
import { initialiseServices } from './initialiseServices';
import { prefetchStart } from './prefetch';

initialiseServices();
finishSignOut();
// A request that fails here is sent again by the screen that needs it, which also tells the user.
prefetchStart().catch(() => {});
