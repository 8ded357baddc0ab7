/*
 * Tells the merchant how far its UPI acceptance has come, either as a line inside another card or
 * as a card of its own. Both shapes pick their texts and visuals from one table by `news`, and
 * both report to analytics through the same hook that they were displayed. `status` goes only into
 * that event and never changes what is drawn. The event function also accepts 'Clicked', which
 * nothing here sends: the card just hands its press to the callback it was given.
 */
import { useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import type {
  MerchantActivationStatusEnum,
  UpiTerminalProcurementStatusEnum,
} from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { AlertCircle } from '#/quarl/icons/AlertCircle';
import { CheckCircle } from '#/quarl/icons/CheckCircle';
import { Loader } from '#/quarl/icons/Loader';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { UpiIcon } from './cardPictures';
import { OnboardingCardFooter, OnboardingInfoWidget } from './OnboardingInfoWidget';
import type { UpiNews } from './upiNews';

/**
 * `news` indexes this table directly, so every kind of news needs an entry. The line reads `text`
 * and `icon`; the card reads `heading`, `description` and `strip`. `as const` keeps the keys and
 * strips as literal types instead of widening them to string.
 */
const looks = {
  pending: {
    text: 'activation.upiTerminalProcurementPending',
    heading: 'activation.upiTerminalProcurementPendingIndependentBannerHeading',
    description: 'activation.upiTerminalProcurementPendingIndependentBannerDescription',
    strip: 'warning',
    icon: <Loader size="medium" fill="tone.950" />,
  },
  success: {
    text: 'activation.upiTerminalProcurementSuccess',
    heading: 'activation.upiTerminalProcurementSuccessIndependentBannerHeading',
    description: 'activation.upiTerminalProcurementSuccessIndependentBannerDescription',
    strip: 'positive',
    icon: <CheckCircle size="small" fill="positive.900" />,
  },
  failure: {
    text: 'activation.upiTerminalProcurementFailed',
    heading: 'activation.upiTerminalProcurementFailedIndependentBannerHeading',
    description: 'activation.upiTerminalProcurementFailedIndependentBannerDescription',
    strip: 'negative',
    icon: <AlertCircle size="small" fill="neutral.900" />,
  },
} as const;

export type UpiStatus = {
  activationStatus?: MerchantActivationStatusEnum | null;
  terminalProcurementStatus?: UpiTerminalProcurementStatusEnum | null;
};

export function trackUpiBanner(actionName: 'Displayed' | 'Clicked', properties: UpiStatus) {
  AnalyticsTracker.track({
    objectName: 'UPI Terminal Status Banner',
    actionName,
    screen: AppScreenNames.HOME,
    properties,
  });
}

function useDisplayEvent({ activationStatus, terminalProcurementStatus }: UpiStatus) {
  // The effect depends on the two values and not on the `status` object, so a parent that builds a
  // new object on each render doesn't send the event again. A changed value does send it, and so
  // does a new mount.
  useEffect(() => {
    trackUpiBanner('Displayed', { activationStatus, terminalProcurementStatus });
  }, [activationStatus, terminalProcurementStatus]);
}

type BannerProps = { news: UpiNews; status: UpiStatus };

/** Stands inside another card, which takes its press. */
export function UPIOnboardingLine({ news, status }: BannerProps) {
  const { t } = useTranslation();
  const { text, icon } = looks[news];
  useDisplayEvent(status);

  // The text takes all the free width, which pushes the UPI sign to the far end of the row.
  return (
    <View
      flexDirection="row"
      alignItems="center"
      gap={1}
      margin={[1, 0, 0]}
      padding={1}
      style={{ borderWidth: 1, borderRadius: 4, borderColor: 'rgba(255, 255, 255, 0.24)' }}
    >
      {icon}
      <Text size="small" color="tone.950" style={{ flex: 1 }}>
        {t(text)}
      </Text>
      <UpiIcon />
    </View>
  );
}

type UPIOnboardingBannerProps = BannerProps & { onUpiCommunicationAcknowledge: () => void };

/** Whether customers can pay the merchant by UPI, as a card of its own. */
export function UPIOnboardingBanner(props: UPIOnboardingBannerProps) {
  const { news, status, onUpiCommunicationAcknowledge } = props;
  const { t } = useTranslation();
  const { heading, description, strip } = looks[news];
  useDisplayEvent(status);

  // The press belongs to the whole widget, not to the footer, which only supplies the wording.
  return (
    <OnboardingInfoWidget
      heading={t(heading)}
      topIndicatorStrip={strip}
      logo={<UpiIcon />}
      footer={
        <OnboardingCardFooter
          title={t('onboardingWidget.accountActivatedButton')}
          showArrow={false}
        />
      }
      onClick={onUpiCommunicationAcknowledge}
    >
      <Text size="small" color="tone.950">
        {t(description)}
      </Text>
    </OnboardingInfoWidget>
  );
}
