import { screenFiles } from '#/app/navigation/screens/loadScreens';
import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import { loadAhead } from '#/core/graphql/answersAhead';
import GraphQLClient from '#/core/graphql/client';
import AuthStorage from '#/core/store/AuthStorage';
import { askAboutSession, readSession } from '#/features/auth/session/storedSession';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';

const RECENT_TRANSACTIONS_LIMIT = 20;

/** Decides by the stored role, which may be outdated: the server checks the request anyway. */
async function maySeePayments() {
  const role = (await AuthStorage.getItem('USER_ROLE')) as UserRolePaymentsEnum | undefined;
  return isFeatureAllowed('payments.details', role, null);
}

/** What Home's first drawing shows, asked for with the same variables. */
async function loadHome(merchantId: string) {
  const recent = { offset: 0, limit: RECENT_TRANSACTIONS_LIMIT };
  await Promise.all([
    loadAhead(GraphQLClient, { query: PAYMENTS_WIDGETS_QUERY }),
    loadAhead(GraphQLClient, { query: MERCHANT_ACTIVATION_QUERY, variables: { id: merchantId } }),
    (await maySeePayments()) &&
      loadAhead(GraphQLClient, { query: PAYMENTS_QUERY, variables: recent }),
  ]);
}

/**
 * Sends, before anything is drawn, for all that the session check and Home will ask one after
 * the other. Requests name the organisation, which a first start has yet to learn.
 */
export async function prefetchStart() {
  const session = await readSession();
  if (!session || !(await AuthStorage.getItem('ORG_ID'))) return;
  screenFiles.home.preload();
  await Promise.all([askAboutSession(session), loadHome(session.merchantId)]);
}
