/*
 * Tells the merchant which businesses joined through it and what credit that earns, with a link to
 * the web dashboard inside the text. usePopUp gives the dialog its turn and reports the view. Both
 * ways out set the local answer, which takes the dialog away, but only the okay button also tells
 * the parent.
 */
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { formatNumberToAmount, toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { usePopUp } from '#/shared/components/sheets/usePopUp';
import { testId } from '#/shared/theme/testIds';
import type { DueOffers } from './dueOffers';

type SuccessfulReferralModalProps = {
  referral: NonNullable<DueOffers['referral']>;
  /** The merchant has taken note, and needn't be told again. */
  onOkay: () => void;
};

/** Tells who has joined through the merchant, and what that brings. */
export function SuccessfulReferralModal({ referral, onOkay }: SuccessfulReferralModalProps) {
  const { refereeNames } = referral;
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const dashboardUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.MERCHANT_DASHBOARD);
  // The amount comes in paise and is converted once, for both the view event and the sentence.
  const credit = toAmount(referral.referralAmount);
  const okay = useRemoteValue(RemoteConfigKeys.M2M_SUCCESSFUL_REFERRAL_POPUP_CTA_LABEL);
  const [isAnswered, setIsAnswered] = useState(false);
  const isOpen = usePopUp(!isAnswered, () =>
    AnalyticsTracker.track({
      objectName: 'Referral Success Modal',
      actionName: 'Viewed',
      screen: AppScreenNames.HOME,
      properties: { creditReceived: credit, referralName: refereeNames.join(', ') },
    }),
  );

  // The answer is set first, so that the dialog doesn't ask to stay open over the web view. The
  // server's count is left as it is, so a later load of the offers can bring the referral back.
  const navigateToWebDashboard = () => {
    setIsAnswered(true);
    navigate(RouteNames.WEBVIEW, {
      url: dashboardUrl,
      title: t('common.kestraneDashboard'),
      from: AppScreenNames.HOME,
    });
  };

  // The parent answers `onOkay` by sending a count of 0, and getDueOffers finds a referral due
  // only above 0.
  const handleOkay = () => {
    setIsAnswered(true);
    onOkay();
  };

  // One name is put into the sentence itself; two or more are replaced by their number, so three
  // names read as 3. getDueOffers passes no empty list, so the single form has a name to fill in.
  return (
    <QuestionDialog
      visible={isOpen}
      picture="referral"
      question={
        refereeNames.length > 1
          ? constructTranslatedSentence(t('m2mReferral.multipleRefereeHeader'), [
              refereeNames.length,
            ])
          : constructTranslatedSentence(t('m2mReferral.singleRefereeHeader'), refereeNames)
      }
      explanation={
        <>
          {constructTranslatedSentence(t('m2mReferral.successfulReferralModalBody'), [
            formatNumberToAmount({ amount: credit }),
          ])}{' '}
          <Link onClick={navigateToWebDashboard} testID={testId('web-dashboard-link')}>
            {t('m2mReferral.webDashboard')}
          </Link>
        </>
      }
      mainAnswer={{
        label: okay,
        onClick: handleOkay,
        testID: testId('successful-referral-okay-button'),
      }}
    />
  );
}
