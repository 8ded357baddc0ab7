import { useEffect } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error as ErrorPage } from '#/shared/components/placeholders/Error';

type UnloadedScreenProps = {
  onRetry: () => void;
  /** Called when the user tries again or leaves the screen. */
  onEnd: () => void;
};

/** Takes the place of a screen that could not be loaded, so that the rest of the app stays. */
export function UnloadedScreen({ onRetry, onEnd }: UnloadedScreenProps) {
  const { t } = useTranslation();
  const { canGoBack, goBack } = useAppNavigation();
  useEffect(() => onEnd, [onEnd]);

  const handleRetry = () => {
    onEnd();
    onRetry();
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      {canGoBack() && <Header hasShadow={false} onBack={() => goBack()} />}
      <ErrorPage description={t('error.subHeading')} onRetry={handleRetry} />
    </SafeAreaView>
  );
}
