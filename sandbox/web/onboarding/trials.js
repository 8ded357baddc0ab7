// @ts-check
import { hear, post, tell } from './bridge.js';
import { getAddress, visitor } from './server.js';
import { make } from './step.js';

/**
 * Each key is sent as the event type, and null stands for a message without data. The ids are read
 * once, when the module loads, and are undefined while nobody is signed in.
 */
const MESSAGES = {
  EXIT: null,
  USER_AUTH: {
    phone: '9876500001',
    userId: visitor.userId,
    merchantId: visitor.merchantId,
    userRole: 'OWNER',
    name: 'Asha',
  },
  KYC_SUBMIT_END: { paymentHandleSlug: '@lotusandloom' },
  L1_COMPLETED: null,
  NC_SUBMIT_END: null,
  ANALYTICS: { milestone: 'L2_COMPLETED', properties: { businessType: 'PROPRIETORSHIP' } },
  MOBILE_INPUT_FOCUS: null,
};

/**
 * The addresses made by getAddress keep this page's query string, so a trial goes on with the same
 * parameters; the last two are used as they stand.
 */
const PAGES = {
  'The sign-up': getAddress('onboarding/l1/signup'),
  'The welcome': getAddress('onboarding/welcome'),
  'The activation': getAddress('onboarding'),
  'After the papers': getAddress('onboarding/l2/form-submit'),
  'The website': '/website/pricing',
  'A foreign page': visitor.foreignUrl,
};

/** Below each page: every message by itself, and what came from the app. */
export function showTrials() {
  const received = make('ol', { ariaLabel: 'Received' });
  hear((message) => received.append(make('li', {}, JSON.stringify(message))));
  const buttons = Object.entries(MESSAGES).map(([eventType, data]) => {
    const button = make('button', {}, eventType);
    button.addEventListener('click', () => tell(eventType, data));
    return button;
  });
  const nonsense = make('button', {}, 'Nonsense');
  // A lone brace is broken JSON. It goes through post, as tell takes an event type and its data.
  nonsense.addEventListener('click', () => post('{'));
  const links = Object.entries(PAGES).map(([words, href]) => make('a', { href }, words));
  document
    .querySelector('main')
    ?.append(
      make(
        'details',
        {},
        make('summary', {}, 'Try it out'),
        make('p', { className: 'buttons' }, ...buttons, nonsense),
        make('p', { className: 'buttons' }, ...links),
        received,
      ),
    );
}
