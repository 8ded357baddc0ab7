/*
 * Describes the making of a QR code as an order that can be traced when its answer is lost.
 * `listPresent` gives the ids that exist, `send` makes the code, and `find` compares a fresh list
 * with the ids in `earlier`.
 */
import type { ApolloClient } from '@apollo/client';
import type { ResultOf, VariablesOf } from '#/graphql/graphql';
import i18n from '#/i18n/i18n';
import { isKeptText } from '#/shared/orders/keptText';
import type { OrderKind } from '#/shared/orders/OrderKind';
import { reloadQueries } from '#/shared/requests/reloadQueries';
import { sendRequest } from '#/shared/requests/sendRequest';
import { CREATE_QR_CODE_MUTATION, GET_QR_CODES } from './documents';

type NewQrCode = VariablesOf<typeof CREATE_QR_CODE_MUTATION>;

type QrCode = ResultOf<typeof GET_QR_CODES>['qrCodes']['qrCodes'][number];

/** The newest first. */
async function listNewest(client: ApolloClient) {
  // `no-cache` makes sure the list is the server's present one; an old copy could hide the very
  // code being looked for.
  const { data } = await client.query({
    query: GET_QR_CODES,
    variables: { offset: 0, limit: 20 },
    fetchPolicy: 'no-cache',
  });
  if (!data) throw new Error(i18n.t('common.somethingWentWrong'));
  return data.qrCodes?.qrCodes ?? [];
}

/**
 * A missing amount counts as 0 on both sides, so two codes for any amount match, while 1999
 * against none doesn't.
 */
const hasSameAmount = ({ paymentDetails }: QrCode, { amount }: NewQrCode) =>
  Number(paymentDetails?.paymentAmount?.value ?? 0) === (amount?.value ?? 0);

const isMadeFrom = (code: QrCode, order: NewQrCode) =>
  code.type === order.type &&
  code.usage === order.usage &&
  code.isFixedAmount === order.isFixedAmount &&
  isKeptText(code.description, order.description);

/** A code by which customers pay. */
export const newQrCode: OrderKind<NewQrCode, QrCode> = {
  name: 'qrCode',
  describe: () => i18n.t('createQRCode.news'),
  listPresent: async (client) => (await listNewest(client)).map(({ id }) => id),
  send: (client, variables) =>
    sendRequest(client, CREATE_QR_CODE_MUTATION, variables, { pick: ({ qrCode }) => qrCode }),
  // Only codes that are new and of the same amount are considered. A full match is `DONE`; a new
  // code that differs in, say, usage leaves it `UNKNOWN`; no such code gives undefined.
  async find(client, { variables, earlier }) {
    const similar = (await listNewest(client)).filter(
      (code) => !earlier.includes(code.id) && hasSameAmount(code, variables),
    );
    const result = similar.find((code) => isMadeFrom(code, variables));
    if (result) return { end: 'DONE', result };
    return similar.length > 0 ? { end: 'UNKNOWN', message: i18n.t('news.similar') } : undefined;
  },
  onEnd(client, _order, { end }) {
    if (end === 'DONE') reloadQueries(client, ['qrCodes']);
  },
};
