/*
 * Looks for a newer build once the card is mounted and keeps its version code, whose presence
 * means that there is an offer. The phase isn't stored but derived from that code and from whether
 * the store's page is being opened. Asking for the download opens that page, and putting the
 * update off clears the code, which hides the card.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import {
  checkStoreUpdate,
  onStorePageClose,
  openStorePage,
} from '#/platform/lifecycle/storeUpdates';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import type { InAppUpdate } from './InAppUpdate';
import { mayOfferUpdate, rememberLater } from './remindLater';
import { describeFailure, trackCard, trackUpdate } from './trackUpdate';

const updateType = 'Flexible';

async function findUpdate() {
  // When the feature is off or the user's delay still runs, the store isn't asked and no request
  // is tracked.
  if (!(await mayOfferUpdate())) return undefined;
  trackUpdate({ updateType, objectName: 'InApp Update Availability', actionName: 'Request' });
  const update = await checkStoreUpdate();
  if (!update?.shouldUpdate) return undefined;
  const { shouldUpdate: isUpdateAvailable, versionCode: updateVersionCode } = update;
  trackUpdate({ updateType, actionName: 'Check Result', isUpdateAvailable, updateVersionCode });
  trackCard(updateVersionCode);
  return updateVersionCode;
}

/** The App Store installs by itself what the user asks for on its page. */
export function useAppStoreUpdate(): InAppUpdate {
  const { t } = useTranslation();
  const snackbar = useSnackbar();
  const [updateVersionCode, setUpdateVersionCode] = useState<string>();
  const [isOpening, setIsOpening] = useState(false);

  useEffect(() => {
    // A failed check leaves the version code undefined, so the card stays away and the failure is
    // only tracked.
    findUpdate().then(setUpdateVersionCode, (error) =>
      trackUpdate({ updateType, actionName: 'Failed', errorMessage: describeFailure(error) }),
    );
  }, []);

  // An effect event sees the current version code, so the listener below needn't be registered
  // again when the code changes.
  const trackClose = useEffectEvent(() =>
    trackUpdate({ updateType, actionName: 'Dismissed', updateVersionCode }),
  );
  const isOffered = updateVersionCode !== undefined;
  // The function returned by onStorePageClose serves as the effect's cleanup, so listening ends
  // when the offer is withdrawn or the card unmounts.
  useEffect(() => (isOffered ? onStorePageClose(() => trackClose()) : undefined), [isOffered]);

  const download = async () => {
    setIsOpening(true);
    try {
      await openStorePage();
      trackUpdate({ updateType, actionName: 'Triggered', updateVersionCode });
    } catch (error) {
      const errorMessage = describeFailure(error);
      trackUpdate({ updateType, actionName: 'Failed', errorMessage, updateVersionCode });
      snackbar.show({ variant: 'negative', title: t('inAppUpdate.unableToConnect') });
    }
    // Also runs after a failure, because the catch doesn't rethrow. Otherwise the phase would stay
    // 'opening' and both buttons disabled.
    setIsOpening(false);
  };

  const remindLater = () => {
    trackUpdate({ updateType, actionName: 'Remind Later', updateVersionCode });
    // If the date can't be stored, the card still goes now but may be offered again at the next
    // mount.
    rememberLater().catch(() => {});
    setUpdateVersionCode(undefined);
  };

  const offeredPhase = isOpening ? 'opening' : 'offered';
  return {
    phase: isOffered ? offeredPhase : 'none',
    downloadProgress: 0,
    download,
    // Does nothing, because the phase never becomes 'downloaded' here and the card calls install
    // in no other phase.
    install: () => {},
    remindLater,
  };
}
