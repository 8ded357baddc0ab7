/*
 * Asks the store for a newer build and starts its immediate update if the release is urgent and
 * the store allows it. Each stage is tracked, from the request to the user's refusal. A failure of
 * the store is tracked too and doesn't reach the caller.
 */
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { checkStoreUpdate, startImmediateUpdate } from '#/platform/lifecycle/storeUpdates';
import { os } from '#/platform/os';
import { describeFailure, trackUpdate } from './trackUpdate';
import { UpdatePriority } from './UpdatePriority';

const updateType = 'Immediate';

/** Lets the store take over the screen when a release must not wait. */
export async function checkImmediateUpdate() {
  if (os === 'ios' || !RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_INAPP_UPDATE)) return;

  // Declared outside the try block so that the catch can report it. It is still undefined there if
  // the store check itself failed.
  let updateVersionCode: string | undefined;
  try {
    trackUpdate({ updateType, objectName: 'InApp Update Availability', actionName: 'Request' });
    const update = await checkStoreUpdate();
    if (!update) return;
    updateVersionCode = update.versionCode;
    trackUpdate({
      updateType,
      objectName: 'InApp Update Availability',
      actionName: 'Result',
      updatePriority: update.priority,
      isUpdateAvailable: update.shouldUpdate,
      isUpdateAllowed: update.isImmediateAllowed,
      updateVersionCode,
    });
    // A release of priority 4 ends here, even if the store would allow an immediate update.
    const isUrgent = update.priority === UpdatePriority.IMMEDIATE;
    if (!update.shouldUpdate || !isUrgent || !update.isImmediateAllowed) return;
    trackUpdate({ updateType, actionName: 'Triggered', updateVersionCode });
    const isAccepted = await startImmediateUpdate();
    if (!isAccepted) trackUpdate({ updateType, actionName: 'Dismissed', updateVersionCode });
  } catch (error) {
    const errorMessage = describeFailure(error);
    trackUpdate({ updateType, actionName: 'Failed', errorMessage, updateVersionCode });
  }
}
