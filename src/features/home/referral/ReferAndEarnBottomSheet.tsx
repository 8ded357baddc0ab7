/*
 * Explains the referral terms in a sheet of four points, with a way to the dashboard and a button
 * to refer. The parent owns the open state, the terms and the share handler, so the sheet shows
 * the same figures as the screen behind it. What it adds is the smallest payment that counts, from
 * remote config, and the dashboard address. It reports its view under its own name rather than
 * that of the screen.
 */
import type { ReactNode } from 'react';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { formatNumberToAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { useTranslation } from '#/i18n/i18n';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
} from '#/quarl/BottomSheet';
import { Box } from '#/quarl/Box';
import { Button } from '#/quarl/Button';
import { Link } from '#/quarl/Link';
import { Text } from '#/quarl/Text';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';
import type { ReferralTerms } from './referralTerms';

/**
 * Serves as the analytics screen and as the origin given to the web view, so both name the sheet.
 */
const SHEET = AppBottomSheetNames.REFER_AND_EARN_BOTTOMSHEET;

type ReferAndEarnBottomSheetProps = {
  visible: boolean;
  onClose: () => void;
  /**
   * Expected to close the sheet as well, since the button below doesn't call onClose.
   */
  onReferNowClick: () => void;
  isCTADisabled: boolean;
  terms: ReferralTerms;
};

/**
 * Sets the bullet beside a flexible box, so that wrapped lines align with the text and don't run
 * under the bullet.
 */
function ReferAndEarnBottomSheetListItem({ children }: { children: ReactNode }) {
  return (
    <Box flexDirection="row" gap="spacing.3">
      <Text>•</Text>
      <Box flex={1}>
        <Text>{children}</Text>
      </Box>
    </Box>
  );
}

/** Says when a referral counts, and what it brings. */
export function ReferAndEarnBottomSheet({
  visible,
  onClose,
  onReferNowClick,
  isCTADisabled,
  terms: { referralAmount, currency, maxAllowedReferrals, maxCreditsReceived },
}: ReferAndEarnBottomSheetProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const dashboardUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.MERCHANT_DASHBOARD);
  const title = t('m2mReferral.howItWorksBottomSheetHeading');
  // Formatted in the currency of the terms, to match the other amounts in the list. useRemoteValue
  // is a hook, so this has to stay in the component's body and run on each render, even with the
  // sheet closed.
  const leastPayments = formatNumberToAmount({
    amount: useRemoteValue(RemoteConfigKeys.M2M_REFERRAL_MINIMUM_PAYMENT_AMOUNT),
    currency,
  });

  // Needs the visible flag because the component is mounted before the sheet opens; mounting alone
  // is not a view.
  useSheetView({ isVisible: visible, screen: SHEET, title });

  const openDashboard = () => {
    // Closed first, so the sheet isn't still open over the web view or on the way back.
    onClose();
    navigate(RouteNames.WEBVIEW, {
      url: dashboardUrl,
      title: t('common.kestraneDashboard'),
      from: SHEET,
    });
  };

  // A dismissal by the user and the parent's own closing both end in the same state, as onDismiss
  // is the parent's onClose.
  return (
    <BottomSheet isOpen={visible} onDismiss={onClose}>
      <BottomSheetHeader title={title} />
      <BottomSheetBody>
        <Box gap="spacing.4" padding={['spacing.4', 'spacing.7']}>
          <ReferAndEarnBottomSheetListItem>
            {constructTranslatedSentence(t('m2mReferral.howItWorksItemOne'), [
              referralAmount,
              maxAllowedReferrals,
            ])}
          </ReferAndEarnBottomSheetListItem>
          <ReferAndEarnBottomSheetListItem>
            {constructTranslatedSentence(t('m2mReferral.howItWorksItemTwo'), [leastPayments])}
          </ReferAndEarnBottomSheetListItem>
          <ReferAndEarnBottomSheetListItem>
            {constructTranslatedSentence(t('m2mReferral.howItWorksItemThree'), [
              maxAllowedReferrals,
              maxCreditsReceived,
            ])}
          </ReferAndEarnBottomSheetListItem>
          <ReferAndEarnBottomSheetListItem>
            {t('m2mReferral.howItWorksItemFourA')}{' '}
            <Link onClick={openDashboard} testID={testId('web-dashboard-link')}>
              {t('m2mReferral.howItWorksItemFourB')}
            </Link>
          </ReferAndEarnBottomSheetListItem>
        </Box>
      </BottomSheetBody>
      <BottomSheetFooter>
        <Box alignItems="flex-end">
          <Button
            isDisabled={isCTADisabled}
            onClick={onReferNowClick}
            testID={testId('refer-now-button-bottomsheet')}
          >
            {t('m2mReferral.referNowButtonLabel')}
          </Button>
        </Box>
      </BottomSheetFooter>
    </BottomSheet>
  );
}
