import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import AuthStorage from '#/core/store/AuthStorage';
import { type StorageKey, storageKeys } from '#/core/store/storageKeys';
import { previousStore } from '#/core/store/storeMigration';

/** The previous store isn't encrypted, and these open the merchant's account. */
const SECRETS: StorageKey[] = ['KST_COOKIE', 'CSRF_TOKEN'];

async function copyValue(key: StorageKey) {
  const value = await previousStore.getItem(key);
  if (value == null) return;
  await AuthStorage.setItem(key, value);
  if (SECRETS.includes(key)) await previousStore.removeItem(key);
}

function trackCopy(actionName: string, properties?: { key: StorageKey }) {
  AnalyticsTracker.track({
    objectName: 'Dev-Storage Migration',
    actionName,
    screen: AppScreenNames.HOME,
    properties,
  });
}

/** Copies every known value of the previous store; one that fails is left behind. */
export async function migrateStore() {
  for (const key of storageKeys) {
    await copyValue(key).then(
      () => trackCopy('Success'),
      () => trackCopy('Failure', { key }),
    );
  }
}
