import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import i18n from '#/i18n/i18n';
import {
  getLaunchAction,
  onQuickAction,
  setQuickActions,
  supportsQuickActions,
} from '#/platform/lifecycle/quickActions';

const ICONS = {
  createPaymentLink: 'create_payment_link',
  sharePaymentHandle: 'share_payment_handle',
  recentTransactions: 'show_recent_transactions',
  createQrCode: 'create_qr_code',
};
export type AppShortcut = keyof typeof ICONS;

let addedShortcuts: AppShortcut[] = [];
let isLaunchHandled = false;
let stopListening: (() => void) | undefined;

export function getShortcutTitle(shortcut: AppShortcut) {
  return i18n.t(`appShortcuts.${shortcut}`);
}

function isShortcut(id: string | null): id is AppShortcut {
  return id !== null && id in ICONS;
}

/** Offers a shortcut behind the app's icon, if the company has switched it on. */
export function addShortcut(shortcut: AppShortcut) {
  const allowed = RemoteConfig.getValue(RemoteConfigKeys.FORCE_TOUCH_OPTIONS_LIST);
  const isAdded = addedShortcuts.includes(shortcut);
  if (isAdded || !allowed.includes(shortcut) || !supportsQuickActions()) return;
  addedShortcuts = [...addedShortcuts, shortcut];
  setQuickActions(
    addedShortcuts.map((id) => ({ id, title: getShortcutTitle(id), icon: ICONS[id] })),
  );
}

/**
 * Hands on the shortcut that started the app and each one chosen from now on.
 * Several widgets ask for this; one listener serves them all, so that each choice counts once.
 */
export async function listenForShortcuts(handle: (shortcut: AppShortcut) => void) {
  if (!supportsQuickActions()) return;
  stopListening ??= onQuickAction((id) => {
    if (isShortcut(id)) handle(id);
  });
  if (isLaunchHandled) return;
  isLaunchHandled = true;
  const launchAction = await getLaunchAction();
  if (isShortcut(launchAction)) handle(launchAction);
}

/** Signed out, nothing behind the icon may lead into the app. */
export function clearShortcuts() {
  setQuickActions([]);
  stopListening?.();
  stopListening = undefined;
  addedShortcuts = [];
}
