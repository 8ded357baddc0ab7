/*
 * Shows the merchant's active QR codes and leads on to making one or to the full list on the web
 * dashboard. Each time the screen comes to the front it asks the server anew; when loading ends,
 * `finishLoading` reports the result and may order a first code. That order goes through
 * `newQrCode`, which has the list reloaded on success, so the same path runs once more.
 * `renderCodes` then chooses between error, spinner, carousel and empty state, and the order of
 * its checks matters.
 */
import { useLazyQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { formatApolloError } from '#/core/formats/text';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { useTranslation } from '#/i18n/i18n';
import { Failure } from '#/quarl/icons/Failure';
import { Plus } from '#/quarl/icons/Plus';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useIsInFront } from '#/routes/useIsInFront';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { Error as LoadingError } from '#/shared/components/placeholders/Error';
import { PaymentsEmptyStateIllustration } from '#/shared/components/placeholders/PaymentsEmptyStateIllustration';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useOrder } from '#/shared/orders/useOrder';
import { testId } from '#/shared/theme/testIds';
import { GET_QR_CODES } from './documents';
import { newQrCode } from './newQrCode';
import { QRCodeCarousel } from './QRCodeCarousel';

const SCREEN = AppScreenNames.QR_CODES;
/**
 * Counts codes before the inactive ones are filtered out: if two of the seven received aren't
 * active, five are shown.
 */
const MOST_CODES = 7;

function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: SCREEN, properties });
}

/** The merchant's codes by which customers can pay now. */
export function QRCodes() {
  const { t } = useTranslation();
  const { goBack, navigate } = useAppNavigation();
  const { params } = useAppRoute<'QRCodes'>();
  const dashboardUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.MERCHANT_DASHBOARD);
  const isInFront = useIsInFront();
  const showFailure = useFailureSnackbar(Failure);
  // Keeps the reload after a successful creation from ordering another code, should the list still
  // come back empty. A failed creation leaves it false, so the next visit tries again.
  const [hasCreated, setHasCreated] = useState(false);

  // `network-only` skips reading the cache, as a code may have been paid or made since the last
  // visit.
  const [askForCodes, { data, error, loading }] = useLazyQuery(GET_QR_CODES, {
    fetchPolicy: 'network-only',
  });
  const load = () => {
    // A failure shows through `error`.
    askForCodes({ variables: { offset: 0, limit: MOST_CODES } }).catch(() => {});
  };

  // An effect event lets the effect call the latest `load` without depending on it; as a
  // dependency, `load` would be new on each render and set off request after request.
  const loadAgain = useEffectEvent(load);
  useEffect(() => {
    if (isInFront) loadAgain();
  }, [isInFront]);

  const trackFailure = (errorMessage: string) =>
    track('QR Code List Fetch', 'Response', { status: 'Failure', errorMessage });

  const creation = useOrder(newQrCode, {
    failureIcon: Failure,
    onEnd(outcome) {
      // Analytics counts a creation that ends in an error with the list's failures, but no refusal.
      if (outcome.end !== 'DONE' && !outcome.answer) trackFailure(outcome.message);
    },
    onSuccess: () => setHasCreated(true),
  });

  // Runs after the first render too, when nothing has been asked yet; with neither error nor data
  // it then does nothing. An error ends it early, so a first code is never ordered on the strength
  // of a failed load.
  const finishLoading = useEffectEvent(() => {
    if (error) {
      const message = formatApolloError(error.message);
      trackFailure(message);
      return showFailure(message);
    }
    if (!data) return;
    track('QR Code List Fetch', 'Response', { status: 'Success' });
    // After the introduction to QR codes, a merchant without any gets a first one.
    if (params?.isFtuxFlow && data.qrCodes.qrCodes.length === 0 && !hasCreated) {
      creation.start({ type: 'UPI_QR', isFixedAmount: false, usage: 'MULTIPLE_USE' });
    }
  });
  // Depends on `loading` alone, so a result is reported when a load ends and not again on other
  // renders.
  useEffect(() => {
    if (!loading) finishLoading();
  }, [loading]);

  // Undefined until data arrives, which is not the same as empty. A merchant whose codes are all
  // inactive gets the empty state but no automatic code, because `finishLoading` looks at the
  // unfiltered list.
  const activeCodes = data?.qrCodes.qrCodes.filter(({ status }) => status === 'ACTIVE');
  // Covers the automatic creation as well, during which the header's button is disabled so that no
  // second code is begun beside it.
  const isBusy = loading || creation.isUnderWay;

  const handleBack = () => {
    track('Back', 'Clicked');
    goBack();
  };

  const handleCreate = () => {
    track('Create New QR', 'Clicked');
    navigate(RouteNames.CREATE_QR_CODE);
  };

  const handleViewAll = () => {
    track('View All QR', 'Clicked');
    navigate(RouteNames.WEBVIEW, {
      url: `${dashboardUrl}/app/qr_codes`,
      title: 'QR Codes',
      from: SCREEN,
    });
  };

  const renderCodes = () => {
    // An error counts only when nothing is under way, so a retry shows the spinner. It comes
    // before the check for codes because after a failed first load there are none, and the spinner
    // would stay for good.
    if (error && !isBusy) return <LoadingError onRetry={load} />;
    if (!activeCodes || isBusy) {
      return (
        <View flex={1} justifyContent="center" backgroundColor="background.400">
          <Spinner />
        </View>
      );
    }
    if (activeCodes.length > 0) {
      return <QRCodeCarousel codes={activeCodes} onViewAll={handleViewAll} />;
    }
    return (
      <EmptyState
        picture={<PaymentsEmptyStateIllustration />}
        title={t('qrCodes.qrCodeNotCreated')}
        testID={testId('qr-codes-empty')}
      >
        <Button icon={Plus} iconAlign="right" onClick={handleCreate}>
          {t('qrCodes.createQR')}
        </Button>
      </EmptyState>
    );
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={t('qrCodes.headerTitle')}
        onBack={handleBack}
        backTestID={testId('back-button')}
        right={
          <Button
            variant="tertiary"
            size="small"
            icon={Plus}
            iconAlign="right"
            disabled={isBusy}
            onClick={handleCreate}
            testID={testId('create-qr-button')}
          >
            {t('qrCodes.createQR')}
          </Button>
        }
        testID={testId('qr-codes-header')}
      />
      <View flex={1} justifyContent="center">
        {renderCodes()}
      </View>
    </SafeAreaView>
  );
}
