import { screenFiles } from '#/app/navigation/screens/loadScreens';
import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import { loadAhead } from '#/core/graphql/answersAhead';
import GraphQLClient from '#/core/graphql/client';
import AuthStorage from '#/core/store/AuthStorage';
import {
  askAboutSession,
  readSession,
  type StoredSession,
} from '#/features/auth/session/storedSession';
import { paymentAnalytics } from '#/features/insights/documents';
import { getLastSevenDays } from '#/features/insights/insightsPeriod';
import { getDailyVariables } from '#/features/insights/useDailyAnalytics';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import {
  MERCHANT_ACTIVATION_QUERY,
  MERCHANT_ACTIVATION_USER_DETAILS_QUERY,
} from '#/graphql/activationDocuments';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';

const RECENT_TRANSACTIONS_LIMIT = 20;

/** Decides by the stored role, which may be outdated: the server checks the requests anyway. */
async function mayReadMoney() {
  const role = (await AuthStorage.getItem('USER_ROLE')) as UserRolePaymentsEnum | undefined;
  return isFeatureAllowed('payments.details', role, null);
}

/**
 * The balance, and what Home's cards show of the merchant's money and activation. Phones send half a
 * dozen requests at a time, so what is seen first comes first.
 */
async function loadFigures({ userId }: StoredSession) {
  const lately = getDailyVariables('SUM', getLastSevenDays(new Date()));
  const recent = { offset: 0, limit: RECENT_TRANSACTIONS_LIMIT };
  const user = { id: userId };
  await Promise.all([
    loadAhead(GraphQLClient, { query: PAYMENTS_QUERY, variables: recent }),
    loadAhead(GraphQLClient, { query: SETTLEMENT_CYCLE_QUERY }),
    loadAhead(GraphQLClient, { query: paymentAnalytics, variables: lately }),
    loadAhead(GraphQLClient, { query: MERCHANT_ACTIVATION_USER_DETAILS_QUERY, variables: user }),
  ]);
}

/** What Home's first drawing shows, asked for with the same variables. */
async function loadHome(session: StoredSession) {
  screenFiles.home.preload();
  const merchant = { id: session.merchantId };
  await Promise.all([
    loadAhead(GraphQLClient, { query: PAYMENTS_WIDGETS_QUERY }),
    loadAhead(GraphQLClient, { query: MERCHANT_ACTIVATION_QUERY, variables: merchant }),
    (await mayReadMoney()) && loadFigures(session),
  ]);
}

/**
 * Sends, before anything is drawn, for all that the session check and Home will ask one after
 * the other. Requests name the organisation, which a first start has yet to learn.
 */
export async function prefetchStart() {
  const session = await readSession();
  if (!session || !(await AuthStorage.getItem('ORG_ID'))) return;
  await Promise.all([askAboutSession(session), loadHome(session)]);
}

/** Sends for all that Home will ask of whoever is signing in; fails if any of it doesn't come. */
export async function prefetchHome() {
  const session = await readSession();
  if (!session) throw new Error('Nobody is signed in.');
  await loadHome(session);
}
