import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { appStore } from '#/core/store/appStore';
import { useStorageString } from '#/core/store/storageHooks';
import {
  MERCHANT_GENERATE_API_KEY_MUTATION,
  MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY,
  MERCHANT_VERIFY_WEBSITE_MUTATION,
} from '#/features/products/gateway/documents';
import { type ApiKey, listApiKeys } from '#/features/products/gateway/listApiKeys';
import { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { sendRequest } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';
import { NEW_KEY_POP_UP, trackOutcome } from './apiKeyEvents';

const UNKNOWN = { end: 'NOT_DONE' as const, message: '' };

type MerchantQuery<Merchant> = TypedDocumentNode<{ merchantById: Merchant }, { id: string }>;

/** What the server says now, which the cache then holds for all. */
async function readMerchant<Merchant>(
  client: ApolloClient,
  query: MerchantQuery<Merchant>,
  id: string,
) {
  try {
    const { data } = await client.query({ query, variables: { id }, fetchPolicy: 'network-only' });
    if (data?.merchantById) return { end: 'DONE' as const, result: data.merchantById };
  } catch {
    // The merchant is told the same of every failure.
  }
  return UNKNOWN;
}

interface ApiKeyGeneratorOptions {
  onWebsiteAdded: (websiteUrl: string) => void;
  /** After a key was made; the newest is the first. */
  onKeysListed: (apiKeys: ApiKey[]) => void;
}

/** Puts the merchant's website on record, and makes API keys. */
export function useApiKeyGenerator({ onWebsiteAdded, onKeysListed }: ApiKeyGeneratorOptions) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { navigate } = useAppNavigation();
  const [merchantId] = useStorageString('MERCHANT_ID', '');
  const { trackModalViewed } = useModalEvents(AppScreenNames.API_KEYS);
  const showFailure = useFailureSnackbar();
  const onFailure = () => showFailure(t('paymentGateway.generateApiKeyFailure'));

  async function addWebsite(businessWebsiteMainPage: string) {
    const update = await sendRequest(client, MERCHANT_VERIFY_WEBSITE_MUTATION, {
      businessWebsite: { businessWebsiteMainPage },
    });
    if (update.end !== 'DONE') return update;
    const access = await readMerchant(client, MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY, merchantId);
    return access.end === 'DONE'
      ? { end: 'DONE' as const, result: businessWebsiteMainPage }
      : access;
  }

  async function generateApiKey() {
    const creation = await sendRequest(
      client,
      MERCHANT_GENERATE_API_KEY_MUTATION,
      {},
      { fetchPolicy: 'no-cache' },
    );
    if (creation.end !== 'DONE') {
      trackOutcome('Generate API CTA', creation.message);
      return creation;
    }
    // Only this merchant may see it, also when the answer comes after a sign-out or a switch.
    if (appStore.getString('MERCHANT_ID') !== merchantId) return UNKNOWN;

    // Nobody can ask for the secret again, so it is shown even to those who have gone on.
    const { id, secret } = creation.result;
    trackModalViewed(NEW_KEY_POP_UP);
    navigate(RouteNames.API_KEY_GENERATED_DETAILS, { apiKeyId: id, apiKeySecret: secret });
    trackOutcome('Generate API CTA');
    return readMerchant(client, MERCHANT_GET_API_KEY_QUERY, merchantId);
  }

  const website = useWork(addWebsite, { onSuccess: onWebsiteAdded, onFailure });
  const apiKey = useWork(generateApiKey, {
    onSuccess: (merchant) => onKeysListed(listApiKeys(merchant)),
    onFailure,
  });

  return {
    verifyWebsite: website.start,
    verifyWebsiteLoading: website.isUnderWay,
    generateApiKey: apiKey.start,
    generateApiKeyLoading: apiKey.isUnderWay,
  };
}
