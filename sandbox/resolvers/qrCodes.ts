/*
 * Lists a merchant's QR codes and creates new ones that are paid by UPI. Creation checks the
 * business and the amount first, and a failed check answers through `fail` before `world` is
 * touched. A new record goes to the front of `world.qrCodes`, the list that the query filters. The
 * resolvers under `types` derive the rest from the record, such as the image address, the status
 * and the sums received.
 */
import type { DomainResolvers } from '../schema';
import { memberAs, type Visit } from '../visit';
import { isWithin } from '../world/days';
import { createId } from '../world/ids';
import { type Money, toMoney } from '../world/money';
import { getPaidAmount } from '../world/paymentLinks';
import { isClosed, QR_CODES_PATH } from '../world/qrCodes';
import type { QrCodeRecord } from '../world/records';
import { MONEY_READERS, SELLERS } from '../world/roles';
import { DONE, decline } from './outcomes';
import { type Position, takePage } from './paging';

type CreateArguments = Pick<QrCodeRecord, 'type' | 'usage'> & {
  isFixedAmount: boolean;
  name?: string | null;
  description?: string | null;
  amount?: Money | null;
};

const fail = (message: string) => decline(message, 'QRCodeCreateFailureResponse');

export const qrCodeResolvers: DomainResolvers = {
  Query: {
    qrCodes: memberAs(
      MONEY_READERS,
      (
        { offset = 0, limit = 20, ...days }: Partial<Position> & { fromDate?: Date; toDate?: Date },
        { world, merchant },
      ) => {
        const codes = world.qrCodes.filter(
          ({ merchantId, createdAt }) => merchantId === merchant.id && isWithin(createdAt, days),
        );
        // A missing offset has become 0 and a missing limit 20 by now, so a call without arguments
        // asks for the first 20 codes.
        const { page, ...position } = takePage(codes, { offset, limit });
        return { qrCodes: page, ...position };
      },
    ),
  },

  Mutation: {
    qrCodeCreate: memberAs(SELLERS, (args: CreateArguments, { world, merchant }) => {
      const { type, usage, name, description, isFixedAmount } = args;
      // An amount sent along with `isFixedAmount` false is dropped, so the stored amount is null
      // exactly when the code is open to any sum.
      const amount = isFixedAmount ? args.amount : null;
      if (merchant.country !== 'IN' || !merchant.activation.isActivated) {
        return fail('Your business cannot be paid by UPI yet.');
      }
      // A fixed amount that is missing, null or below 1 fails here, which keeps 0 out of the
      // records.
      if (isFixedAmount && !(amount && amount.value >= 1)) {
        return fail('The amount must be more than zero.');
      }
      // The record keeps only the number, and `paymentDetails` later labels it 'INR', so no other
      // currency may get past this line.
      if (amount && amount.currency.code !== 'INR') return fail('UPI knows rupees only.');
      const qrCode: QrCodeRecord = {
        id: createId('qr_'),
        merchantId: merchant.id,
        name: name ?? null,
        description: description || null,
        type,
        usage,
        amount: amount?.value ?? null,
        createdAt: world.now(),
        paymentIds: [],
      };
      world.qrCodes.unshift(qrCode);
      return { __typename: 'QRCodeCreateSuccessResponse', ...DONE, qrCode };
    }),
  },

  types: {
    QRCode: {
      imageURL: ({ id }: QrCodeRecord, _args: unknown, { origin }: Visit) =>
        `${origin}${QR_CODES_PATH}${id}.png`,
      status: (code: QrCodeRecord) => (isClosed(code) ? 'CLOSED' : 'ACTIVE'),
      // Nothing stores this flag; it follows from the amount, which creation sets to null for an
      // open code.
      isFixedAmount: ({ amount }: QrCodeRecord) => amount !== null,
      paymentDetails: (code: QrCodeRecord, _args: unknown, { world }: Visit) => ({
        paymentAmount: code.amount && toMoney(code.amount, 'INR'),
        paymentAmountReceived: toMoney(getPaidAmount(world, code), 'INR'),
        paymentsReceivedCount: code.paymentIds.length,
      }),
      dates: ({ createdAt }: QrCodeRecord) => ({ createdAt }),
    },
  },
};
