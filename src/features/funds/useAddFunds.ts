/*
 * Brings together what the balance card needs: the settlement balance, an API key, the modal's
 * visibility and the handling of a finished checkout. Opening and closing the modal go through
 * handlers here that also send its events. When the checkout ends, the modal is closed first, and
 * the outcome is then passed to useTopUp, which completes the payment or shows the failure.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { useCountry } from '#/core/country/CountryProvider';
import { useStorageString } from '#/core/store/storageHooks';
import { listApiKeys } from '#/features/products/gateway/listApiKeys';
import { trackApiKeyLookup } from '#/features/products/gateway/trackApiKeyLookup';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import { triggerRatingSheet } from '#/features/rating/triggerRatingSheet';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';
import type { CheckoutFailure } from '#/platform/otherApps/checkout';
import type { TopUp } from './topUp';
import { useTopUp } from './useTopUp';

/**
 * In milliseconds, so the rating sheet is triggered one second after the money was added.
 */
const RATING_DELAY = 1000;
const POP_UP = { popUpLabel: 'Add Funds Pop Up' };

/** The key with which the merchant pays the company; a lookup without a merchant finds none. */
function useNewestApiKey(screen: AppScreenName) {
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data, error, loading } = useQuery(
    MERCHANT_GET_API_KEY_QUERY,
    merchantId
      ? { variables: { id: merchantId }, fetchPolicy: 'cache-and-network' as const }
      : skipToken,
  );
  // Takes the first key that listApiKeys returns. An empty string stands for no key, and Balance
  // then shows its hint instead of the button.
  const apiKey = listApiKeys(data?.merchantById)[0]?.id ?? '';

  // As an effect event it reads the latest key and error, without making them dependencies that
  // would send the result again.
  const trackResult = useEffectEvent(() =>
    trackApiKeyLookup({ objectName: 'Add Funds API Keys', screen }, { apiKey, error }),
  );
  useEffect(() => {
    // Waits for the end of loading, so a cached key isn't reported while the network request is
    // still running.
    if (!loading) trackResult();
  }, [loading]);

  return { apiKey, isLoading: loading };
}

interface AddFundsOptions {
  /**
   * When false, the settlement query is skipped and no balance is returned.
   */
  settlementBalanceVisible: boolean;
  /** Where its events are counted. */
  screenName: AppScreenName;
}

/** The merchant's balance, and the way to add money to it. */
export function useAddFunds({ settlementBalanceVisible, screenName }: AddFundsOptions) {
  const { trackModalViewed, trackModalClosed } = useModalEvents(screenName);
  const { completeTopUp, isCompleting, handleCheckoutFailure } = useTopUp({
    screen: screenName,
    onAdded() {
      addSuccessPoints(SuccessPoints.ADD_FUNDS);
      setTimeout(() => triggerRatingSheet('addFundSuccess', screenName), RATING_DELAY);
    },
  });
  const { activeCurrency } = useCountry();
  const { apiKey, isLoading: isKeyLoading } = useNewestApiKey(screenName);
  const [addFundsModalVisible, setAddFundsModalVisible] = useState(false);
  const { data, error, loading } = useQuery(SETTLEMENT_CYCLE_QUERY, {
    fetchPolicy: 'cache-and-network',
    skip: !settlementBalanceVisible,
  });

  const balance = data?.settlementCycle?.accountBalance ?? undefined;

  // Serves both checkout outcomes as well as the merchant's own closing, so each way out sends the
  // closed event.
  const handleCloseAddFundsModal = () => {
    setAddFundsModalVisible(false);
    trackModalClosed(POP_UP);
  };

  // Completing a payment counts as loading too, so the card shows as loading until that has ended.
  // Without a balance the currency falls back to the active one of the country.
  return {
    isFundsLoading: loading || isKeyLoading || isCompleting,
    currentAccountBalance: balance,
    currency: balance?.currency.code ?? activeCurrency,
    updatedApiKey: apiKey,
    addFundsModalVisible,
    settlementBalanceError: error,
    handleCloseAddFundsModal,

    handleAddFunds() {
      setAddFundsModalVisible(true);
      trackModalViewed(POP_UP);
    },

    onAddFundsSuccess(paid: TopUp) {
      handleCloseAddFundsModal();
      completeTopUp(paid);
    },

    onAddFundsFailure(checkoutError: CheckoutFailure) {
      handleCloseAddFundsModal();
      handleCheckoutFailure(checkoutError);
    },
  };
}
