/*
 * Checks at mount whether an update may be offered and lets the store's answer set the first
 * phase. Starting the download hands the store a callback, which turns its reports into phases,
 * percentages, tracking and, on failure, a snackbar. A ref keeps the function that stops these
 * reports; it is called before another download starts and when the component unmounts.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import {
  checkStoreUpdate,
  downloadStoreUpdate,
  type InstallProgress,
  installStoreUpdate,
} from '#/platform/lifecycle/storeUpdates';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import type { InAppUpdate, UpdatePhase } from './InAppUpdate';
import { mayOfferUpdate, rememberLater } from './remindLater';
import { describeFailure, trackCard, trackUpdate } from './trackUpdate';
import { UpdatePriority } from './UpdatePriority';

const updateType = 'Flexible';

function getDownloadPercentage(progress: InstallProgress) {
  const { bytesDownloaded = 0, totalBytesToDownload } = progress;
  // An unknown or zero total is replaced by 1, which avoids dividing by zero: no bytes of an
  // unknown total gives 0, and 30 of 70 gives 43.
  return Math.round((bytesDownloaded / (totalBytesToDownload || 1)) * 100);
}

/** The Play Store downloads beside the running app, and installs when the user says so. */
export function usePlayStoreUpdate(): InAppUpdate {
  const { t } = useTranslation();
  const snackbar = useSnackbar();
  const [phase, setPhase] = useState<UpdatePhase>('none');
  const [downloadProgress, setDownloadProgress] = useState(0);
  const [updateVersionCode, setUpdateVersionCode] = useState<string>();
  // Starts as a function that does nothing, so it can be called before there has been a download.
  const stopFollowing = useRef(() => {});

  const offerUpdate = async () => {
    trackUpdate({ updateType, objectName: 'InApp Update Availability', actionName: 'Request' });
    const update = await checkStoreUpdate();
    if (!update) return;
    const { versionCode, priority, shouldUpdate, isFlexibleAllowed } = update;
    setUpdateVersionCode(versionCode);
    trackUpdate({
      updateType,
      objectName: 'InApp Update Availability',
      actionName: 'Result',
      updatePriority: priority,
      isUpdateAvailable: shouldUpdate,
      isImmediateUpdateAllowed: update.isImmediateAllowed,
      updateVersionCode: versionCode,
    });
    if (update.isInProgress) {
      setPhase('downloaded');
    } else if (shouldUpdate && isFlexibleAllowed && priority !== UpdatePriority.NOT_REQUIRED) {
      // Priority 0 gets here as well; 1 is the one priority that keeps the card away.
      trackCard(versionCode);
      setPhase('offered');
    }
  };

  // As an effect event it can be called from the mount effect without being a dependency, so a new
  // render doesn't ask the store again.
  const check = useEffectEvent(async () => {
    if (!(await mayOfferUpdate())) return;
    await offerUpdate().catch((error) => {
      setPhase('none');
      trackUpdate({ updateType, actionName: 'Failed', errorMessage: describeFailure(error) });
    });
  });

  useEffect(() => {
    check();
    // Reads the ref at unmount, not at mount, so it stops the latest download and not the initial
    // empty function.
    return () => stopFollowing.current();
  }, []);

  const download = () => {
    // Belongs to this one download. The progress callback outlives the render that made it and
    // would see an old value of the phase state, so it keeps its own record.
    let isDownloading = false;
    const track = (actionName: string) =>
      trackUpdate({ updateType, actionName, updateVersionCode });
    // Without a percentage the progress goes back to 0, so a download tried again after a failure
    // starts with an empty bar.
    const moveTo = (nextPhase: UpdatePhase, percentage = 0) => {
      isDownloading = nextPhase === 'downloading';
      setPhase(nextPhase);
      setDownloadProgress(percentage);
    };

    const handleProgress = (progress: InstallProgress) => {
      switch (progress.status) {
        case 'PENDING':
          track('Triggered');
          return moveTo('downloading');
        case 'DOWNLOADING':
          // PENDING or an earlier DOWNLOADING has set the flag already, so repeated reports are
          // not tracked again.
          if (!isDownloading) track('Downloading');
          return moveTo('downloading', getDownloadPercentage(progress));
        case 'FAILED':
          track('Failed');
          snackbar.show({ variant: 'negative', title: t('inAppUpdate.updateFailed') });
          return moveTo('offered');
        case 'DOWNLOADED':
          track('Downloaded');
          return moveTo('downloaded');
        case 'CANCELED':
          track('Dismissed');
          // The offer stays after a cancelled download, so the user can start it again or put it
          // off.
          return moveTo('offered');
        case 'INSTALLED':
          return track('Installed');
      }
    };

    // Stop the earlier reports before the ref is overwritten. Otherwise their stop function would
    // be lost and two downloads could move the same phase.
    stopFollowing.current();
    stopFollowing.current = downloadStoreUpdate(handleProgress);
  };

  const remindLater = () => {
    trackUpdate({ updateType, actionName: 'Remind Later', updateVersionCode });
    // A date that can't be stored is ignored: the user isn't told, and the update may be offered
    // again sooner.
    rememberLater().catch(() => {});
    // What is downloaded already waits to be installed.
    if (phase === 'offered') setPhase('none');
  };

  return { phase, downloadProgress, download, install: installStoreUpdate, remindLater };
}
