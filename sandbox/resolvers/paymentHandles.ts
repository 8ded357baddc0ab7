/*
 * Lets sellers create, rename and look up the handle of their payment page, and ask for a fixed
 * amount on it. A merchant has one handle, kept on its record, and no two merchants may share one.
 * Creating and renaming both need `mayHaveHandle`; a requested amount needs an existing handle.
 * Every answer but the suggestions goes through a pair of helpers that names the success or
 * failure type of its union.
 */
import type { DomainResolvers } from '../schema';
import { memberAs } from '../visit';
import { createSecret } from '../world/ids';
import { getCurrency, type Money, writeRupees } from '../world/money';
import {
  describeHandle,
  findByHandle,
  giveHandle,
  isHandle,
  isPayable,
  mayHaveHandle,
  suggestHandles,
} from '../world/paymentHandles';
import { SELLERS } from '../world/roles';
import { DONE, decline } from './outcomes';

/**
 * A request for 50 suggestions is cut to 20, and one without a number asks for 4.
 */
const MOST_SUGGESTIONS = 20;

const NOT_ACTIVE = 'Your business cannot take payments yet.';

/**
 * The name goes into the middle of the type: "Create" gives
 * `MerchantPaymentHandleCreateSuccessResponse`, and an empty name leaves nothing between. It must
 * match the schema's types letter for letter.
 */
const createAnswers = (name: string) => ({
  succeed: (answer: object) => ({
    __typename: `MerchantPaymentHandle${name}SuccessResponse`,
    ...DONE,
    ...answer,
  }),
  decline: (message: string) => decline(message, `MerchantPaymentHandle${name}FailureResponse`),
});

const found = createAnswers('');
const availability = createAnswers('Availability');
const created = createAnswers('Create');
const updated = createAnswers('Update');
const encrypted = createAnswers('EncryptedAmount');

type HandleArguments = { paymentHandleSlug: string };

const FORM = 'A name has 4 to 30 letters, digits and hyphens.';
const readHandle = ({ paymentHandleSlug }: HandleArguments) => paymentHandleSlug.replace('@', '');

export const paymentHandleResolvers: DomainResolvers = {
  Query: {
    merchantPaymentHandle: memberAs(SELLERS, (_args, { merchant }) =>
      merchant.paymentHandle
        ? found.succeed({ paymentHandle: describeHandle(merchant) })
        : found.decline('You have no payment handle yet.'),
    ),
    merchantPaymentHandleSuggestions: memberAs(
      SELLERS,
      ({ suggestionsCountInput = 4 }: { suggestionsCountInput?: number }, { world, merchant }) => ({
        suggestions: suggestHandles(
          world,
          merchant,
          Math.min(suggestionsCountInput, MOST_SUGGESTIONS),
        ),
      }),
    ),
    merchantPaymentHandleAvailability: memberAs(
      SELLERS,
      (args: HandleArguments, { world, merchant }) => {
        const handle = readHandle(args);
        if (!isHandle(handle)) return availability.decline(FORM);
        const holder = findByHandle(world, handle);
        // The merchant's own handle counts as available, as saving it again is allowed.
        return availability.succeed({ isPaymentHandleAvailable: !holder || holder === merchant });
      },
    ),
  },

  Mutation: {
    merchantPaymentHandleCreate: memberAs(SELLERS, (_args, { world, merchant }) => {
      if (!mayHaveHandle(merchant)) return created.decline(NOT_ACTIVE);
      // The handle has to be given first, since `describeHandle` reads it from the merchant.
      giveHandle(world, merchant);
      return created.succeed({ paymentHandle: describeHandle(merchant) });
    }),
    merchantPaymentHandleUpdate: memberAs(SELLERS, (args: HandleArguments, { world, merchant }) => {
      const handle = readHandle(args);
      if (!mayHaveHandle(merchant)) return updated.decline(NOT_ACTIVE);
      if (!isHandle(handle)) return updated.decline(FORM);
      const holder = findByHandle(world, handle);
      // Nothing is awaited between this check and the assignment, so no other request can take the
      // name in between.
      if (holder && holder !== merchant) return updated.decline('Somebody else has this name.');
      merchant.paymentHandle = handle;
      return updated.succeed({ paymentHandle: describeHandle(merchant) });
    }),
    merchantPaymentHandleEncryptedAmount: memberAs(
      SELLERS,
      ({ amount }: { amount: Money }, { world, merchant }) => {
        if (!merchant.paymentHandle) return encrypted.decline('You have no payment handle yet.');
        // `isPayable` gets a bare number, so the currency must be settled before it.
        if (amount.currency.code !== getCurrency(merchant)) {
          return encrypted.decline('Your page takes rupees only.');
        }
        if (!isPayable(merchant, amount.value)) {
          return encrypted.decline(
            `Your page takes ₹1 to ${writeRupees(merchant.domesticLimit)} at once.`,
          );
        }
        // The secret is made without the amount and serves as the key under which it is kept.
        // Whoever resolves it needs this map, where the merchant's id says whose request it is.
        const encryptedAmount = createSecret();
        world.requestedAmounts.set(encryptedAmount, {
          merchantId: merchant.id,
          amount: amount.value,
        });
        return encrypted.succeed({ encryptedAmount });
      },
    ),
  },
};
