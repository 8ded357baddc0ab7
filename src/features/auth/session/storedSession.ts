import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { askAhead } from '#/core/graphql/answersAhead';
import GraphQLClient from '#/core/graphql/client';
import { isSessionRefused } from '#/core/graphql/refusedSession';
import { getClockLead } from '#/core/serverClock';
import AuthStorage from '#/core/store/AuthStorage';
import { withTimeLimit } from '#/core/timeLimit';
import { USER_AUTHENTICATION_QUERY, USER_DETAILS_QUERY } from '#/graphql/sessionDocuments';
import { buildConfig } from '#/platform/buildConfig';
import {
  ORGANISATION_INFORMATION_BY_DOMAIN_QUERY,
  ORGANISATION_INFORMATION_QUERY,
} from './documents';

export type StoredSession = { userId: string; merchantId: string };

/** After this time the launch screen offers to try again. */
const LONGEST_WAIT_MS = 30_000;

async function askServer<Answer, Variables extends OperationVariables>(
  query: TypedDocumentNode<Answer, Variables>,
  variables: Variables,
) {
  const answer = GraphQLClient.query<Answer, OperationVariables>({
    query,
    variables,
    fetchPolicy: 'network-only',
    // A retry must not share the request that hasn't been answered.
    context: { asksAlone: true },
  });
  const { data } = await withTimeLimit(answer, LONGEST_WAIT_MS);
  if (!data) throw new Error('The server answered without data.');
  return data;
}

const OWN_DOMAIN = { domainName: buildConfig.DASHBOARD_DOMAIN };

/**
 * Learns which organisation the company is, which every later request names. An
 * answer that comes when its country is no longer wanted is dropped.
 */
export async function storeOrganisation(isStillWanted = () => true) {
  const { organisationInformation } = await askServer(ORGANISATION_INFORMATION_QUERY, OWN_DOMAIN);
  if (!isStillWanted()) return;
  const { id, name } = organisationInformation;
  await Promise.all([
    AuthStorage.setItem('ORG_ID', id),
    AuthStorage.setItem('ORG_NAME', name?.display ?? ''),
  ]);
}

/** Outside India the second brand's organisation takes the place of the first. */
export async function storeSecondBrand(isStillWanted = () => true) {
  const { organisationInformationByDomain } = await askServer(
    ORGANISATION_INFORMATION_BY_DOMAIN_QUERY,
    { domain: buildConfig.SECOND_BRAND_DASHBOARD_DOMAIN },
  );
  if (!isStillWanted()) return;
  await AuthStorage.setItem('ORG_ID', organisationInformationByDomain.id);
}

/** The user and merchant of the last session, whether or not it still holds. */
export async function readSession(): Promise<StoredSession | undefined> {
  const [userId, merchantId] = await Promise.all([
    AuthStorage.getItem('USER_ID'),
    AuthStorage.getItem('MERCHANT_ID'),
  ]);
  return userId && merchantId ? { userId, merchantId } : undefined;
}

/** Whether the server honours the device's cookies. It then renews them, and the token that goes with them. */
export async function isSessionValid() {
  const { userAuthentication } = await askServer(USER_AUTHENTICATION_QUERY, {});
  return userAuthentication.isAuthenticated;
}

/**
 * Whether the phone has dropped the cookies of a session that has just begun: one whose date is
 * ahead takes them for expired.
 */
export async function isSessionLost() {
  if (!getClockLead() && (await AuthStorage.getCookie()) !== null) return false;
  return isSessionValid().then((isValid) => !isValid, isSessionRefused);
}

/** The stored session, if the server still honours it. */
export async function findValidSession() {
  if (!(await isSessionValid())) return undefined;
  // If the store can't be read, there is no session; the store has reported its failure.
  return readSession().catch(() => undefined);
}

export async function loadUser({ userId, merchantId }: StoredSession) {
  const { userById } = await askServer(USER_DETAILS_QUERY, { id: userId, merchantId });
  return userById;
}

/** Sends at once what the check of a session asks step by step. */
export async function askAboutSession({ userId, merchantId }: StoredSession) {
  await Promise.all([
    askAhead(GraphQLClient, { query: ORGANISATION_INFORMATION_QUERY, variables: OWN_DOMAIN }),
    askAhead(GraphQLClient, { query: USER_AUTHENTICATION_QUERY, variables: {} }),
    askAhead(GraphQLClient, { query: USER_DETAILS_QUERY, variables: { id: userId, merchantId } }),
  ]);
}
