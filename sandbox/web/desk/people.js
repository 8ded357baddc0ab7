// @ts-check
import { find, findInput, make } from './elements.js';
import { openLogin, signInAs } from './phone.js';

/**
 * @typedef {{
 *   name: string, shop: string, situation: string, group: string,
 *   email: string, phone: string, address?: string,
 * }} Person
 */

/** With these the sign-in itself is worth seeing, so one types it. */
const BY_HAND = 'Sign-in';
const TINTS = ['sun', 'leaf', 'sky', 'plum', 'straw', 'rose'];

/** @type {{ person: Person, card: HTMLElement, text: string }[]} */
let entries = [];
/**
 * The group whose tab is open. A search leaves it as it is, so emptying the search field brings
 * the same group back.
 */
let chosenGroup = '';

/**
 * Works out from the search field and the chosen group what is visible, and is run again after
 * each change of either. Words in the field search everybody, whatever the group; without them
 * only the chosen group's cards stay.
 */
function showCards() {
  const wanted = findInput('#find').value.trim().toLowerCase();
  for (const { person, card, text } of entries) {
    card.hidden = wanted ? !text.includes(wanted) : person.group !== chosenGroup;
  }
  for (const button of find('#groups').children) {
    // The first child is the group's name alone. The button's whole text also holds the count, as
    // in "Sign-in 3", and would never equal the group.
    button.ariaPressed = String(!wanted && button.firstChild?.textContent === chosenGroup);
  }
  find('#by-hand').hidden = Boolean(wanted) || chosenGroup !== BY_HAND;
  // Read after the loop has set each card, so it also covers a group without cards and an empty
  // list of people.
  find('#nobody').hidden = entries.some(({ card }) => !card.hidden);
}

/** @param {string} group */
function choose(group) {
  chosenGroup = group;
  // Words left in the field would outrank the group that was just pressed.
  findInput('#find').value = '';
  showCards();
}

/**
 * @param {Person} person
 * @param {string[]} shops
 */
function makeCard({ name, shop, situation, group, email, phone, address }, shops) {
  const isByHand = group === BY_HAND;
  // The shop's place in the list picks the tint, so colleagues share one. With six tints the
  // seventh shop, at index 6, gets the first again.
  const tint = TINTS[shops.indexOf(shop) % TINTS.length];
  const button = make(
    'button',
    { type: 'button', className: 'card' },
    make('span', { className: `initial ${tint}`, ariaHidden: 'true' }, name.charAt(0)),
    make('strong', {}, `${name} · ${shop}`),
    make('span', { className: 'badge' }, 'On the phone'),
    make('small', {}, situation),
    ...(isByHand ? [email, phone].map((text) => make('small', {}, text)) : []),
  );
  button.addEventListener('click', () => {
    // Nobody is signed in yet at this point, so no card is marked.
    if (isByHand) return openLogin();
    markWhoIsOnThePhone(email);
    return signInAs(email, address);
  });
  return make('li', {}, button);
}

/** @param {Person[]} people */
export function drawPeople(people) {
  const shops = [...new Set(people.map(({ shop }) => shop))];
  entries = people.map((person) => ({
    person,
    card: makeCard(person, shops),
    text: [person.name, person.shop, person.situation, person.email, person.phone]
      .join(' ')
      .toLowerCase(),
  }));
  find('#cards').replaceChildren(...entries.map(({ card }) => card));

  const groups = [...new Set(people.map(({ group }) => group))];
  const buttons = groups.map((group) => {
    const size = people.filter((person) => person.group === group).length;
    const button = make(
      'button',
      { type: 'button', className: 'tab' },
      group,
      make('small', {}, ` ${size}`),
    );
    button.addEventListener('click', () => choose(group));
    return button;
  });
  find('#groups').replaceChildren(...buttons);
  // Comes last, because it goes through the entries and the tabs that were put in place above.
  choose(groups[0] ?? '');
}

/** @param {string | undefined} email */
export function markWhoIsOnThePhone(email) {
  for (const { person, card } of entries) {
    const button = /** @type {HTMLElement} */ (card.firstElementChild);
    // Null takes the attribute away, so at most the cards with this email stay marked, and none
    // when the email is undefined.
    button.ariaCurrent = person.email === email ? 'true' : null;
  }
}

findInput('#find').addEventListener('input', showCards);
