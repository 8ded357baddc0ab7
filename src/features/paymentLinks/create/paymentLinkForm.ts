/*
 * Holds the rules of the form for a new payment link, apart from any screen. `getFirstForm` makes
 * the first state, `reducer` gives a new state for each action, and `getCreateVariables` turns the
 * last one into the variables of the mutation. The amount stays text until then, so that
 * half-typed numbers survive.
 */
import { toLowestAmountDenomination } from '#/core/formats/money';
import type { PAYMENT_LINK_CREATE } from '#/features/paymentLinks/documents';
import type { PaymentLinkNote } from '#/features/paymentLinks/notes';
import type { CurrencyCodeEnum } from '#/graphql/generated/enums';
import type { VariablesOf } from '#/graphql/graphql';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import { getPeriod } from '#/shared/lists/period';

export type PaymentLinkCreateVariables = VariablesOf<typeof PAYMENT_LINK_CREATE>;

/**
 * SET actions replace a field, while UPDATE actions merge into what is there. A missing value in
 * SET_REFERENCE_ID or SET_EXPIRE_BY clears the field.
 */
export type FormAction =
  | { type: 'SET_AMOUNT'; value: string }
  | { type: 'SET_DESCRIPTION'; value: string }
  | { type: 'SET_PARTIAL_PAYMENTS'; value: boolean }
  | { type: 'SET_REFERENCE_ID'; value?: string }
  | { type: 'SET_EXPIRE_BY'; value?: string | null }
  | { type: 'ADD_NOTE'; value: PaymentLinkNote }
  | { type: 'DELETE_NOTE'; value: PaymentLinkNote['id'] }
  | {
      /**
       * The index is the note's present place in the list, not its id. After a DELETE_NOTE the
       * later notes move up by one.
       */
      type: 'UPDATE_NOTE';
      value: { index: number } & Partial<Pick<PaymentLinkNote, 'title' | 'description'>>;
    }
  | { type: 'SET_CURRENCY'; value: CurrencyCodeEnum }
  | { type: 'SET_CUSTOMER'; value?: PaymentLinkForm['customer'] }
  | { type: 'UPDATE_CUSTOMER'; value: NonNullable<PaymentLinkForm['customer']> };

/** All changes of the form. */
export function reducer(form: PaymentLinkForm, action: FormAction): PaymentLinkForm {
  // The old form is never changed, only copied, so React can see a change by comparing references.
  // With strict null checks and no default case, TypeScript reports an action that was left out
  // here.
  switch (action.type) {
    case 'SET_AMOUNT':
      return { ...form, amount: { ...form.amount, value: action.value } };
    case 'SET_DESCRIPTION':
      return { ...form, description: action.value };
    case 'SET_PARTIAL_PAYMENTS':
      return { ...form, isPartiallyPayable: action.value };
    case 'SET_REFERENCE_ID':
      // An empty text is a reference that is still to be typed, undefined is none at all. Both
      // reach the request as they are.
      return { ...form, referenceId: action.value };
    case 'SET_EXPIRE_BY':
      return { ...form, expireBy: action.value };
    case 'ADD_NOTE':
      return { ...form, notes: [...form.notes, action.value] };
    case 'DELETE_NOTE':
      return { ...form, notes: form.notes.filter(({ id }) => id !== action.value) };
    case 'UPDATE_NOTE': {
      // `texts` holds only the keys that were given, so a new title leaves the description alone.
      // An index outside the list changes nothing.
      const { index, ...texts } = action.value;
      const notes = form.notes.map((note, i) => (i === index ? { ...note, ...texts } : note));
      return { ...form, notes };
    }
    case 'SET_CURRENCY':
      return { ...form, amount: { ...form.amount, currency: { code: action.value } } };
    case 'SET_CUSTOMER':
      return { ...form, customer: action.value };
    case 'UPDATE_CUSTOMER':
      // Works without a customer too, as spreading undefined adds nothing.
      return { ...form, customer: { ...form.customer, ...action.value } };
  }
}

/** A copy of another link begins with that link's own currency, a new one with the merchant's. */
export function getFirstForm(
  currency: CurrencyCodeEnum,
  paymentLinkDetails?: Partial<PaymentLinkForm>,
): PaymentLinkForm {
  // The details come last and win over the defaults. `amount` is replaced whole, so a copied value
  // can't end up with the merchant's currency.
  return {
    amount: { value: '', currency: { code: currency } },
    description: '',
    isPartiallyPayable: false,
    notes: [],
    ...paymentLinkDetails,
  };
}

/** Whether a copy shows the additional settings at once, since it has taken over some. */
export function getDetailsAccordionInitialState(details?: Partial<PaymentLinkForm>) {
  return Boolean(details?.isPartiallyPayable || details?.notes?.length);
}

/**
 * The range from U+2000 to U+3300 takes in typographic dashes and curly quotes as well as symbols
 * such as ™. The `u` flag is needed for the code points above U+FFFF.
 */
const SIGNS_AND_EMOJIS = /[\u00a9\u00ae\u2000-\u3300]|[\u{1f000}-\u{1fbff}]/gu;

/** Customers get the description by SMS, too. */
export function cleanDescription(text: string) {
  // Signs go first, so that the spaces around them collapse afterwards: "Shoes™ © for" becomes
  // "Shoes for".
  return text.replace(SIGNS_AND_EMOJIS, '').replace(/\s+/g, ' ').trim();
}

/** The ways in which the customer is notified of a new link. */
export function getNotifyBy({ customer }: PaymentLinkForm) {
  return { sms: Boolean(customer?.phone?.number), email: Boolean(customer?.email) };
}

/**
 * "500.00" in INR goes out as 50000. An empty email is left out, and an expiry day becomes the
 * last moment of that day. Notes become an object keyed by title, so of two notes with one title
 * the later text stays; without notes, the key is undefined.
 */
export function getCreateVariables(form: PaymentLinkForm): PaymentLinkCreateVariables {
  const { amount, description, customer, referenceId, expireBy, notes, isPartiallyPayable } = form;
  return {
    amount: {
      value: toLowestAmountDenomination(Number(amount.value)),
      currency: amount.currency,
    },
    description,
    customer: { phone: customer?.phone, email: customer?.email || undefined },
    referenceId,
    expireBy: expireBy ? getPeriod(expireBy).toDate : undefined,
    notes: notes.length
      ? Object.fromEntries(notes.map((note) => [note.title, note.description]))
      : undefined,
    isPartiallyPayable,
    notifyBy: getNotifyBy(form),
  };
}
