/*
 * Gathers what is known of the merchant's activation and shows at most one card for it.
 * OnboardingCard joins queries, remote settings and stored flags, gives them to
 * chooseActivationCard, and draws its answer: nothing, a placeholder, a question about an account
 * update, UPI news or a described card. Acknowledging a card changes flags that are read here, so
 * the next render chooses again.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { lazy, Suspense, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { useCountry } from '#/core/country/CountryProvider';
import { useUserRole } from '#/core/gates/useUserRole';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useStorageString } from '#/core/store/storageHooks';
import { useBankAccountWorkflow } from '#/features/accountUpdates/bankAccount/useBankAccountWorkflow';
import { useGstinUpdate } from '#/features/accountUpdates/gstin/useGstinUpdate';
import { isBelowLimit } from '#/features/home/header/balance';
import { useTotalReceived } from '#/features/home/header/useTotalReceived';
import { MERCHANT_ACTIVATION_USER_DETAILS_QUERY } from '#/graphql/activationDocuments';
import { whenIdle } from '#/platform/whenIdle';
import type { HomeWidgetProps } from '#/shared/homeWidgets/HomeWidgetProps';
import { AccountUpdateInfoWidget } from './AccountUpdateInfoWidget';
import { ActivationCardView } from './ActivationCardView';
import { CardPlaceholder } from './CardPlaceholder';
import { chooseActivationCard } from './chooseActivationCard';
import { trackUpiBanner, UPIOnboardingBanner } from './UPIOnboardingBanner';
import { getUpiNews } from './upiNews';
import { useCardActions } from './useCardActions';
import { useUpiInfoBannerStatus } from './useUpiInfoBannerStatus';

/** On Home: how far the merchant's activation has come, and what to do next. */
export function OnboardingWidget(props: HomeWidgetProps) {
  // Counts only on the first render, because the state below keeps its first value. Choosing again
  // when the status changes would swap the component and remount the card, losing its state.
  const { merchantActivationStatus } = useUserRole();
  // Most merchants are activated and see no card, so for them its queries wait until Home's figures
  // are drawn.
  const [Card] = useState(() =>
    merchantActivationStatus === 'ACTIVATED' ? LateOnboardingCard : OnboardingCard,
  );
  return (
    <Suspense>
      <Card {...props} />
    </Suspense>
  );
}

/**
 * No file is loaded here; lazy serves only to put off the first render, and it expects an object
 * with a default. It settles once, so later mounts don't wait again.
 */
const LateOnboardingCard = lazy(async () => {
  await new Promise<void>(whenIdle);
  return { default: OnboardingCard };
});

function OnboardingCard(props: HomeWidgetProps) {
  const { activationData, activationDataLoading, merchantEscalationData, widgetPosition } = props;
  const activationStatus = activationData?.activation?.status;
  const { activeCurrency } = useCountry();
  const limit = merchantEscalationData?.transactionLimit?.paymentLimit;

  const { userId, merchantActivationStatus } = useUserRole();
  // Home sends the same query, so this costs no further request.
  const { data: user, error: userError } = useQuery(
    MERCHANT_ACTIVATION_USER_DETAILS_QUERY,
    userId ? { variables: { id: userId } } : skipToken,
  );
  const shop = { activationStatus, escalations: merchantEscalationData };
  // A start date is given only while the merchant is below the limit and the activation data is
  // there.
  const { received, isLoading: isTotalLoading } = useTotalReceived(
    isBelowLimit(shop) ? activationData?.createdAt : undefined,
  );
  const { bankAccountStatus } = useBankAccountWorkflow(activationData?.isFundsOnHold);
  const { gstinStatus } = useGstinUpdate();
  const { upiTerminalProcurementStatus, updateUpiBannerVisibility } =
    useUpiInfoBannerStatus(activationStatus);

  const isOnboardingPaused = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_PAUSE_ACTIVATION);
  const areUpiShopsOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_P2PM_ACTIVATIONS);
  // Stored as the text 'true', so it outlasts this mount, unlike isUpiNewsRead below.
  const [acknowledged, setAcknowledged] = useStorageString('ONBOARDING_WIDGET_ACTIVATED');
  const [isUpiNewsRead, setIsUpiNewsRead] = useState(false);
  // Becomes undefined as soon as the news is read, so it disappears without waiting for the server
  // to take the update.
  const upiNews = isUpiNewsRead ? undefined : getUpiNews(upiTerminalProcurementStatus);
  const upiStatus = { activationStatus, terminalProcurementStatus: upiTerminalProcurementStatus };

  const acknowledge = () => {
    // Has to come before the state changes, since it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // Stored for activated merchants only. Otherwise someone who reads UPI news before activation
    // would already count as having acknowledged the activation itself.
    if (activationStatus === 'ACTIVATED') setAcknowledged('true');
    setIsUpiNewsRead(true);
    // Still the value from this render, although the news was marked as read just above. Without
    // news there is no banner state to save.
    if (!upiNews) return;
    trackUpiBanner('Clicked', upiStatus);
    // Pending news is saved as PENDING_ACK, and other news as NO_BANNER.
    updateUpiBannerVisibility(upiNews === 'pending' ? 'PENDING_ACK' : 'NO_BANNER');
  };

  // Until the user query answers, or if it fails, signupCampaign is undefined and the merchant
  // counts as not activated on the web.
  const act = useCardActions({
    isActivatedOnWeb: user?.userById?.signupCampaign === 'EASY_ONBOARDING',
    onAcknowledge: acknowledge,
  });

  // Activated merchants rarely get a card, so they see no placeholder for one.
  const isCardLikely = merchantActivationStatus !== 'ACTIVATED';
  // Once there is activation data, loading lasts until the limit, the total and the user query are
  // done; a failed user query ends the wait too, or the placeholder would stay. Without that data,
  // loading needs a running request and a likely card: PENDING shows a placeholder, ACTIVATED
  // doesn't. The time is taken anew at each render.
  const card = chooseActivationCard({
    activationData,
    escalations: merchantEscalationData,
    received,
    isLoading: activationData
      ? props.merchantEscalationDataLoading || isTotalLoading || !(user || userError)
      : activationDataLoading && isCardLikely,
    isBankAccountAsked: bankAccountStatus === 'NEEDS_CLARIFICATION',
    isGstinAsked: gstinStatus === 'NEEDS_CLARIFICATION',
    upiNews,
    isAcknowledged: acknowledged === 'true',
    now: new Date(),
    maxVisibilityDays: RemoteConfig.getValue(
      RemoteConfigKeys.ONBOARDING_WIDGET_MAX_VISIBILITY_DAYS,
    ),
    isOnboardingPaused,
    upiLimit: areUpiShopsOn
      ? RemoteConfig.getValue(RemoteConfigKeys.P2PM_PAYMENT_LIMIT)
      : undefined,
  });

  // The chooser answers with undefined, a fixed name or a card object, so whatever the named cases
  // leave over is an object that ActivationCardView can draw.
  switch (card) {
    case undefined:
      return null;
    case 'loading':
      return <CardPlaceholder />;
    case 'bankAccountAsked':
      return <AccountUpdateInfoWidget workflowType="MERCHANT_BANK_DETAILS_UPDATE" />;
    case 'gstinAsked':
      return <AccountUpdateInfoWidget workflowType="MERCHANT_UPDATE_GSTIN" />;
    case 'upiNews':
      return (
        upiNews && (
          <UPIOnboardingBanner
            news={upiNews}
            status={upiStatus}
            onUpiCommunicationAcknowledge={acknowledge}
          />
        )
      );
    default:
      // The limit's own currency comes first, so a limit in MYR isn't written with another active
      // currency, which is used only when no limit gives a code.
      return (
        <ActivationCardView
          card={card}
          currency={limit?.currency.code ?? activeCurrency}
          upiStatus={upiStatus}
          widgetPosition={widgetPosition}
          onAction={act}
        />
      );
  }
}
