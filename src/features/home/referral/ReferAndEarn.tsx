/*
 * Lets a merchant copy a referral link or share an invitation that contains it. useReferral brings
 * the answer, and getReferralTerms merges it with defaults from remote config into the terms that
 * the card, the share text and the bottom sheet all use. The footer button and the sheet's button
 * run the same handler and are disabled by the same flag, so neither can share while the link is
 * missing. Copying and sharing are reported only after they succeed.
 */
import { useEffect, useState } from 'react';
import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames, AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useStorageString } from '#/core/store/storageHooks';
import { useTranslation } from '#/i18n/i18n';
import { hapticVibrate } from '#/platform/device/haptics';
import { copyText } from '#/platform/otherApps/clipboard';
import { shareText } from '#/platform/otherApps/share';
import { Illustration } from '#/quarl/Illustration';
import { Button } from '#/quarl/old/Button';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { LinkButton } from '#/shared/components/buttons/LinkButton';
import { Header } from '#/shared/components/headers/Header';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Divider } from '#/shared/components/rows/Divider';
import { testId } from '#/shared/theme/testIds';
import { ReferAndEarnBottomSheet } from './ReferAndEarnBottomSheet';
import { ReferralLink } from './ReferralLink';
import { getReferralTerms } from './referralTerms';
import { useReferral } from './useReferral';

const SCREEN = AppScreenNames.REFERRAL_LANDING;
const HERE = { location: SCREEN };

/**
 * The screen is a parameter because one event here belongs to the bottom sheet; the others keep
 * the default.
 */
function track(
  objectName: string,
  actionName: string,
  properties?: Record<string, unknown>,
  screen: AnalyticsEvent['screen'] = SCREEN,
) {
  AnalyticsTracker.track({ objectName, actionName, screen, properties });
}

/**
 * The title and button label are shown as they are; the amount and the number of referrals are
 * defaults for getReferralTerms.
 */
function readRemoteTerms() {
  return {
    title: RemoteConfig.getValue(RemoteConfigKeys.M2M_REFERRAL_SCREEN_HEADER_TITLE),
    buttonLabel: RemoteConfig.getValue(RemoteConfigKeys.M2M_REFERRAL_SCREEN_SHARE_CTA_LABEL),
    referralAmount: RemoteConfig.getValue(RemoteConfigKeys.M2M_REFERRAL_DEFAULT_REFERRAL_AMOUNT),
    maxAllowedReferrals: RemoteConfig.getValue(
      RemoteConfigKeys.M2M_REFERRAL_DEFAULT_MAX_ALLOWED_REFERRALS,
    ),
  };
}

/** Gives a merchant a link by which other businesses sign up, and credits for those that do. */
export function ReferAndEarn() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const [userName] = useStorageString('USER_NAME', '');
  // Passed as a function, so it runs once on mount and the texts and defaults don't change while
  // the screen is open.
  const [remoteTerms] = useState(readRemoteTerms);
  const [isExplained, setIsExplained] = useState(false);

  const { isAllowed, referral, error, isLoading, reload } = useReferral();
  const terms = getReferralTerms(referral, remoteTerms);
  // An error disables sharing even if a link is there.
  const isCTADisabled = Boolean(error) || !terms.referralLink;

  useEffect(() => {
    track('Referral Page', 'Viewed');
  }, []);

  const leave = () => {
    track('Back', 'Clicked');
    goBack();
  };

  // Serves the footer and the sheet alike, so a tap on either sends both click events.
  const handleReferNowClick = () => {
    const ctaLabel = t('m2mReferral.referNowButtonLabel');
    track('Refer Now', 'Clicked', HERE);
    track(
      'Bottom Sheet CTA',
      'Clicked',
      { ctaLabel },
      AppBottomSheetNames.REFER_AND_EARN_BOTTOMSHEET,
    );
    // Closes the sheet before sharing starts; from the footer it is already closed and nothing
    // changes.
    setIsExplained(false);
    // The values come without names, so their order has to fit the translated sentence: sender,
    // amount, link.
    const invitation = constructTranslatedSentence(t('m2mReferral.shareMessage'), [
      userName,
      terms.referralAmount,
      terms.referralLink,
    ]);
    // A share that is rejected, for example because the user cancels it, is no error to show. It
    // is swallowed here and leaves no Shared event.
    shareText(invitation).then(
      () => track('Referral Link', 'Shared', HERE),
      () => {},
    );
  };

  const handleReferralLinkCopy = () => {
    // Vibration and event wait for the clipboard, so a failed copy doesn't feel like a successful
    // one.
    const confirm = () => {
      hapticVibrate();
      track('Referral Link', 'Copied');
    };
    copyText(terms.referralLink).then(confirm, () => {});
  };

  // Returns the text shown in place of the link, or undefined when there is one to show. It
  // doesn't look at isLoading: before an answer it can already return a message, which
  // ReferralLink holds back while loading.
  const getProblem = () => {
    // Uses || so that an empty message also gets the general text; otherwise the empty string
    // would count as no problem in ReferralLink.
    if (error) return error.message || 'Something went wrong';
    return terms.canRefer && terms.referralLink ? undefined : 'You are not eligible to refer yet.';
  };

  // Retry is handed on only if isAllowed, as a merchant shut out by the feature would get the same
  // result again. The sheet is rendered all the time and opened through visible, which lets it
  // report its own views.
  return (
    <SafeAreaView color="background.400">
      <StatusBar />
      <Header
        title={t('m2mReferral.headerTitle')}
        onBack={leave}
        backTestID={testId('refer-and-earn-back-button')}
      />
      <View flex={1}>
        <PageScrollView>
          <Card margin={2} gap={2}>
            <Illustration name="referral" width="100%" />
            <View gap={1}>
              <Text size="large" weight="bold" accessibilityRole="header">
                {`${remoteTerms.title} ${terms.maxCreditsReceived}`}
              </Text>
              <Text color="shade.960">
                {constructTranslatedSentence(t('m2mReferral.referAndEarnSubTitle'), [
                  terms.maxAllowedReferrals,
                  terms.referralAmount,
                ])}
              </Text>
            </View>
            <Divider color="shade.920" />
            <View gap={0.5}>
              <Text size="small" color="shade.960">
                {t('m2mReferral.referralLink')}
              </Text>
              <View
                flexDirection="row"
                alignItems="center"
                gap={1}
                minHeight={4.5}
                aria-live="polite"
              >
                <ReferralLink
                  isLoading={isLoading}
                  problem={getProblem()}
                  link={terms.referralLink}
                  onCopy={handleReferralLinkCopy}
                  onRetry={isAllowed ? reload : undefined}
                />
              </View>
            </View>
            <LinkButton
              variant="link"
              size="small"
              onClick={() => setIsExplained(true)}
              testID={testId('how-it-works-button')}
            >
              {t('m2mReferral.howItWorksButtonText')}
            </LinkButton>
          </Card>
        </PageScrollView>
      </View>
      <ScreenFooter>
        <Button
          size="large"
          block
          disabled={isCTADisabled}
          onClick={handleReferNowClick}
          testID={testId('refer-now-button')}
        >
          {remoteTerms.buttonLabel}
        </Button>
      </ScreenFooter>
      <ReferAndEarnBottomSheet
        visible={isExplained}
        onClose={() => setIsExplained(false)}
        onReferNowClick={handleReferNowClick}
        isCTADisabled={isCTADisabled}
        terms={terms}
      />
    </SafeAreaView>
  );
}
