/*
 * Shows a home page with a notice, the update widget and the rating prompt, and a header button
 * that opens the settings. On mounting it hands the deep link from the context to its handler, so
 * the link is followed from here, after the home screen has appeared.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDeeplinkContext } from '#/navigation/deepLinks/DeeplinkContext';
import { handleDeeplink } from '#/navigation/deepLinks/handleDeeplink';
import RouteNames from '#/navigation/names/RouteNames';
import { useAppNavigation } from '#/navigation/useAppNavigation';
import { Settings } from '#/quarl/icons/Settings';
import { Button } from '#/quarl/old/Button';
import { RatingPrompt } from '#/rating/RatingPrompt';
import { Header } from '#/shared/components/Header';
import { SafeAreaView } from '#/shared/components/SafeAreaView';
import { InAppUpdateWidget } from '#/storeUpdates/InAppUpdateWidget';
import { NotBuiltNotice } from './NotBuiltNotice';

/** Holds the home screen's place: follows the link that opened the app, and leads to the settings. */
export function HomeStandIn() {
  const { navigate } = useAppNavigation();
  const deeplink = useDeeplinkContext();
  const followLink = useEffectEvent(() => handleDeeplink(deeplink));

  // The empty list ties this to mounting: a link that changes later in the context is not followed
  // by this effect.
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
