// @ts-check
import { control } from './control.js';
import { find, make } from './elements.js';
import { refreshApp } from './phone.js';

/**
 * @typedef {{
 *   to: string, text: string, code: string | null, link?: string, sentAt: string,
 * }} Message
 * @typedef {{ about: string, change?: string }} Review
 */

const DECISIONS = {
  Accept: 'ACTIVATED',
  'Ask back': 'NEEDS_CLARIFICATION',
  'Turn down': 'REJECTED',
};

/** @param {string} code */
function makeCode(code) {
  // Three digits are read at a glance; what one selects and copies has no gap.
  const digits = make(
    'strong',
    { className: 'digits' },
    ...(code.match(/.{1,3}/g) ?? []).map((part) => make('span', {}, part)),
  );
  const button = make(
    'button',
    { type: 'button', className: 'copy', ariaLabel: `Copy ${code}` },
    'Copy',
  );
  button.addEventListener('click', async () => {
    try {
      await navigator.clipboard.writeText(code);
      button.textContent = 'Copied';
    } catch {
      getSelection()?.selectAllChildren(digits);
    }
  });
  return make('div', { className: 'code' }, digits, button);
}

/** @param {Message} message */
function makeMessage({ to, text, code, link, sentAt }) {
  const time = new Date(sentAt).toLocaleTimeString([], { hour: 'numeric', minute: '2-digit' });
  const words = make('p', {}, code ? text.replace(code, '').trim() : text);
  if (link) words.append(' ', make('a', { href: link, target: '_blank' }, 'Open'));
  return make(
    'li',
    {},
    ...(code ? [makeCode(code)] : []),
    words,
    make('small', {}, `to ${to} · ${time}`),
  );
}

/** Adds what is new on top, so that nothing moves away from whoever is just using the rest. */
export function drawMessages(/** @type {Message[]} */ messages) {
  const list = find('#messages');
  if (messages.length < list.children.length) list.replaceChildren();
  for (const message of messages.slice(list.children.length)) list.prepend(makeMessage(message));
  find('#no-messages').hidden = messages.length > 0;
}

/**
 * @param {Review} review
 * @param {string} [shop]
 */
function makeReview({ about, change }, shop) {
  const buttons = Object.entries(DECISIONS).map(([words, decision]) => {
    const button = make('button', { type: 'button', className: 'decision' }, words);
    button.addEventListener('click', async () => {
      await control('review', { decision, change });
      button.blur();
      // It learns of the answer only when it asks.
      refreshApp();
    });
    return button;
  });
  return make(
    'li',
    {},
    make('strong', {}, `${about} of ${shop}`),
    make('small', {}, 'The merchant is waiting for your answer.'),
    make('div', { className: 'choices' }, ...buttons),
  );
}

/**
 * What the merchant on the phone has sent to the company.
 * @param {Review[]} reviews
 * @param {string} [shop]
 */
export function drawReviews(reviews, shop) {
  find('#company').hidden = reviews.length === 0;
  find('#reviews').replaceChildren(...reviews.map((review) => makeReview(review, shop)));
}
