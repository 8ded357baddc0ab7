// @ts-check
import { continueActivation, showReview } from './activation.js';
import { visitor } from './server.js';
import { askForNumber, offerCall, welcome } from './signUp.js';
import { showTrials } from './trials.js';

const { pathname } = location;

// The first match wins, so the visitor counts just for addresses without these endings: the
// signed-in continue their activation, others get the offer of a call.
if (pathname.endsWith('/l1/signup')) askForNumber();
else if (pathname.endsWith('/welcome')) welcome();
else if (pathname.endsWith('/l2/form-submit')) showReview();
else if (visitor.userId) continueActivation();
else offerCall();
showTrials();
