import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { buildConfig } from '#/core/buildConfig';
import GraphQLClient from '#/core/graphql/client';
import AuthStorage from '#/core/store/AuthStorage';
import {
  ORGANISATION_INFORMATION_BY_DOMAIN_QUERY,
  ORGANISATION_INFORMATION_QUERY,
  USER_AUTHENTICATION_QUERY,
  USER_DETAILS_QUERY,
} from '#/graphql/sessionDocuments';

export type StoredSession = { userId: string; merchantId: string };

/**
 * Learns which organisation the company is, which every later request names. An
 * answer that comes when its country is no longer wanted is dropped.
 */
export async function storeOrganisation(isStillWanted = () => true) {
  const { data } = await GraphQLClient.query({
    query: ORGANISATION_INFORMATION_QUERY,
    variables: { domainName: buildConfig.DASHBOARD_DOMAIN },
    fetchPolicy: 'network-only',
  });
  if (!data) throw new Error('The organisation is missing from the answer.');
  if (!isStillWanted()) return;
  const { id, name } = data.organisationInformation;
  await Promise.all([
    AuthStorage.setItem('ORG_ID', id),
    AuthStorage.setItem('ORG_NAME', name?.display ?? ''),
  ]);
}

/** Outside India the second brand's organisation takes the place of the first. */
export async function storeSecondBrand(isStillWanted = () => true) {
  const { data } = await GraphQLClient.query({
    query: ORGANISATION_INFORMATION_BY_DOMAIN_QUERY,
    variables: { domain: buildConfig.SECOND_BRAND_DASHBOARD_DOMAIN },
    fetchPolicy: 'network-only',
  });
  if (!data) throw new Error('The organisation is missing from the answer.');
  if (!isStillWanted()) return;
  await AuthStorage.setItem('ORG_ID', data.organisationInformationByDomain.id);
}

async function readSession(): Promise<StoredSession | undefined> {
  const [userId, merchantId] = await Promise.all([
    AuthStorage.getItem('USER_ID'),
    AuthStorage.getItem('MERCHANT_ID'),
  ]);
  return userId && merchantId ? { userId, merchantId } : undefined;
}

/** The stored session, if the server still honours it. */
export async function findValidSession() {
  const { data } = await GraphQLClient.query({
    query: USER_AUTHENTICATION_QUERY,
    fetchPolicy: 'network-only',
  });
  if (!data?.userAuthentication.isAuthenticated) return undefined;
  // A store that can't be read holds no session; it has reported its failure.
  return readSession().catch(() => undefined);
}

export async function loadRole({ userId, merchantId }: StoredSession) {
  const { data } = await GraphQLClient.query({
    query: USER_DETAILS_QUERY,
    variables: { id: userId, merchantId },
    fetchPolicy: 'network-only',
  });
  return data?.userById?.roles?.[0];
}

type ErrorExtensions = { response?: { status?: number } };

/** Whether the server no longer knows the session, rather than having failed to answer. */
export function isSessionRefused(error: unknown) {
  if (!CombinedGraphQLErrors.is(error)) return false;
  return error.errors.some(
    ({ extensions }) => (extensions as ErrorExtensions | undefined)?.response?.status === 401,
  );
}
