import { useEffect, useEffectEvent } from 'react';
import { useDeeplinkContext } from '#/app/navigation/deepLinks/DeeplinkContext';
import { handleDeeplink } from '#/app/navigation/deepLinks/handleDeeplink';
import { RatingPrompt } from '#/features/rating/RatingPrompt';
import { InAppUpdateWidget } from '#/features/storeUpdates/InAppUpdateWidget';
import { Settings } from '#/quarl/icons/Settings';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/Header';
import { NotBuiltNotice } from '#/shared/components/NotBuiltNotice';
import { SafeAreaView } from '#/shared/components/SafeAreaView';

/** Holds the home screen's place: follows the link that opened the app, and leads to the settings. */
export function HomeStandIn() {
  const { navigate } = useAppNavigation();
  const deeplink = useDeeplinkContext();
  const followLink = useEffectEvent(() => handleDeeplink(deeplink));

  useEffect(() => {
    followLink();
  }, []);

  return (
    <SafeAreaView color="background.200">
      <Header
        title="Home"
        right={
          <Button
            variant="tertiary"
            variantColor="shade"
            icon={Settings}
            accessibilityLabel="Settings"
            onClick={() => navigate(RouteNames.SETTINGS)}
          />
        }
      />
      <NotBuiltNotice />
      <InAppUpdateWidget />
      <RatingPrompt />
    </SafeAreaView>
  );
}
