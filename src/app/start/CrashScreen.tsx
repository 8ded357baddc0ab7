/*
 * Shows an error page whose retry restarts the app and, where feedback is wanted, a window for a
 * report that carries the error's id. That window stays mounted while `isReporting` shows and
 * hides it, so what was typed outlasts closing it.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { restartApp } from '#/platform/lifecycle/restart';
import { hideSplash } from '#/platform/lifecycle/splash';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error } from '#/shared/components/placeholders/Error';
import { ErrorFeedbackModal } from './ErrorFeedbackModal';

type CrashScreenProps = { errorEventId: string; asksForFeedback: boolean };

export function CrashScreen({ errorEventId, asksForFeedback }: CrashScreenProps) {
  const { t } = useTranslation();
  const [isReporting, setIsReporting] = useState(false);

  // The failure may come while the splash is still up, which would then cover this page.
  useEffect(hideSplash, []);

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Error
        description={t('error.subHeading')}
        onRetry={restartApp}
        onReport={() => setIsReporting(true)}
        showErrorFeedback={asksForFeedback}
      />
      {asksForFeedback && (
        <ErrorFeedbackModal
          visible={isReporting}
          errorEventId={errorEventId}
          onClose={() => setIsReporting(false)}
        />
      )}
    </SafeAreaView>
  );
}
