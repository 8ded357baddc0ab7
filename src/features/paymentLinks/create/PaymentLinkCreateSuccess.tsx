/*
 * Shows a link that was just made, with its amount, status, time and address, and offers to copy
 * it, share it or leave it for later. What it displays comes from the route's parameters, so it
 * makes no request for the link. Copying and sharing go through hooks, and each action is first
 * reported to analytics under one screen name. The rating sheet is triggered after a successful
 * share and also when the page is dismissed.
 */
import { StyleSheet } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getCurrencyInfoByCode } from '#/core/country/currencies';
import { getPaymentsDisplayTimeFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import { useSharePaymentLink } from '#/features/paymentLinks/useSharePaymentLink';
import { triggerRatingSheet } from '#/features/rating/triggerRatingSheet';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CORNER } from '#/quarl/themes';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { ResultPage } from '#/shared/components/pages/ResultPage';
import { StatusBadge } from '#/shared/components/statuses/StatusBadge';
import { useCopyWithNotice } from '#/shared/components/useCopyWithNotice';
import { testId } from '#/shared/theme/testIds';

const SCREEN = AppScreenNames.CREATE_PAYMENT_LINK_SUCCESS;

/**
 * Binds the screen name, so that the handlers name only the object and what happened to it.
 */
const track = (objectName: string, actionName: string) =>
  AnalyticsTracker.track({ objectName, actionName, screen: SCREEN });

const callRatingPopup = () => {
  triggerRatingSheet('paymentLinkSuccess', SCREEN);
};

export function PaymentLinkCreateSuccess() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { params } = useAppRoute<'PaymentLinkCreateSuccess'>();
  const { status, url, createdAt, email, paymentLinkSent, description } = params;
  // The value is parsed as a number and then converted for display: a link created with 1999 is
  // shown as ₹19.99. Sharing uses the same converted amount, so the text that goes out agrees with
  // the page.
  const { value, currency } = params.amount.generated;
  const amount = toAmount(Number(value));
  const copy = useCopyWithNotice();
  // While isSharing is true the share button is disabled, which keeps a second press from starting
  // another share.
  const { share, isSharing } = useSharePaymentLink();

  const copyPaymentLinkUrl = () => {
    track('Copy Link', 'Clicked');
    copy(url, t('createPaymentLink.paymentlinkCopiedTitle'));
  };

  // The currency symbol is undefined for a code without currency info. The rating sheet is passed
  // as onSuccess, so it isn't triggered by the press itself.
  const handleSharePaymentLink = () => {
    track('Share Via App', 'Clicked');
    share({
      url,
      description,
      amount: String(amount),
      currencySymbol: getCurrencyInfoByCode(currency.code)?.symbol,
      onSuccess: callRatingPopup,
    });
  };

  // Serves both the close control and the button for later. The rating sheet is triggered before
  // goBack, while this page is still the current one.
  const dismissSuccessScreen = () => {
    track('Payment Link', 'Dismissed');
    callRatingPopup();
    goBack();
  };

  // The title says "sent" when the link was created with SMS or email notification, otherwise
  // "created". In the line below the amount, an absent email is filtered out together with its
  // separator, so the time stands alone.
  return (
    <ResultPage
      title={t(
        paymentLinkSent
          ? 'createPaymentLink.paymentLinkSent'
          : 'createPaymentLink.paymentLinkCreated',
      )}
      onClose={dismissSuccessScreen}
      closeTestID={testId('pl-success-close-button')}
      actions={
        <>
          <Button
            variant="secondary"
            variantColor="light"
            size="large"
            block
            disabled={isSharing}
            onClick={handleSharePaymentLink}
            testID={testId('pl-success-share-button')}
          >
            {t('createPaymentLink.shareViaOtherApps')}
          </Button>
          <Button
            variant="tertiary"
            variantColor="light"
            size="large"
            block
            onClick={dismissSuccessScreen}
            testID={testId('pl-success-do-later-button')}
          >
            {t('createPaymentLink.shareLater')}
          </Button>
        </>
      }
    >
      <View style={styles.card}>
        <View padding={2} backgroundColor="background.200" testID={testId('pl-success-pl-info')}>
          {/* Rather than break a long amount, the badge goes below it. */}
          <View
            flexDirection="row"
            flexWrap="wrap"
            alignItems="center"
            justifyContent="space-between"
          >
            <View style={styles.amount}>
              <Amount size="xxxxlarge" amount={amount} currency={currency.code} />
            </View>
            <StatusBadge status={status} />
          </View>
          <Text size="xsmall" color="shade.960" maxLines={1}>
            {[getPaymentsDisplayTimeFormat(createdAt), email].filter(Boolean).join(' · ')}
          </Text>
        </View>
        <View
          flexDirection="row"
          alignItems="center"
          gap={1}
          padding={[0.5, 1, 0.5, 2]}
          backgroundColor="background.400"
        >
          <Text size="small" maxLines={1} style={styles.url}>
            {url}
          </Text>
          <Button variant="tertiary" onClick={copyPaymentLinkUrl}>
            {t('createPaymentLink.copyLink')}
          </Button>
        </View>
      </View>
    </ResultPage>
  );
}

/**
 * The card clips its two coloured bands to the rounded corners. The address takes the width that
 * the copy button leaves, and is cut to one line.
 */
const styles = StyleSheet.create({
  /** In large letters it may need two lines, and must not be cut. */
  amount: { flexShrink: 1 },
  card: { borderRadius: CORNER, overflow: 'hidden' },
  url: { flex: 1 },
});
