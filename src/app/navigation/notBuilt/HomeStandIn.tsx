/*
 * Draws the home screen for two kinds of user and starts the work that waits for home to open. On
 * mounting it follows the pending link, and it registers for push messages once a user id is
 * stored. The role picks between the seller's home, loaded on demand, and a notice; the update
 * widget and the rating prompt follow in both cases.
 */
import { lazy, Suspense, useEffect, useEffectEvent } from 'react';
import { useUserRole } from '#/core/gates/useUserRole';
import { useNotifications } from '#/core/push/pushRegistration';
import { useStorageString } from '#/core/store/storageHooks';
import { RatingPrompt } from '#/features/rating/RatingPrompt';
import { InAppUpdateWidget } from '#/features/storeUpdates/InAppUpdateWidget';
import { Settings } from '#/quarl/icons/Settings';
import { Button } from '#/quarl/old/Button';
import { useDeeplinkContext } from '#/routes/DeeplinkContext';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/Header';
import { NetworkConnectivitySnackbar } from '#/shared/components/NetworkConnectivitySnackbar';
import { NotBuiltNotice } from '#/shared/components/NotBuiltNotice';
import { SafeAreaView } from '#/shared/components/SafeAreaView';

/**
 * Created once, outside the component: a new lazy component on each render would lose its state.
 */
const SellerHomeStandIn = lazy(() => import('./SellerHomeStandIn'));

/**
 * Holds the home screen's place: follows the link that opened the app, has the user's alerts
 * sent to this device, and leads to the settings.
 */
export function HomeStandIn() {
  const { navigate } = useAppNavigation();
  const { role } = useUserRole();
  // As an effect event it calls the latest `followLink` without being a dependency, so a new
  // function from the context doesn't follow the link again.
  const followLink = useEffectEvent(useDeeplinkContext().followLink);

  useEffect(() => {
    followLink();
  }, []);

  const [userId] = useStorageString('USER_ID');
  const { registerPushToken } = useNotifications();
  const receiveAlerts = useEffectEvent(registerPushToken);

  // Runs again when another user id is stored, and does nothing while there is none.
  useEffect(() => {
    if (userId) receiveAlerts();
  }, [userId]);

  // Shared by both homes and by the fallback, so the settings can be reached while the seller's
  // home still loads.
  const header = (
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
  );

  return (
    <SafeAreaView color="background.200">
      <NetworkConnectivitySnackbar />
      {role === 'SELLER_APP' ? (
        <Suspense fallback={header}>
          <SellerHomeStandIn header={() => header} />
        </Suspense>
      ) : (
        <>
          {header}
          <NotBuiltNotice />
        </>
      )}
      <InAppUpdateWidget />
      <RatingPrompt />
    </SafeAreaView>
  );
}
