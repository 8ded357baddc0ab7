/*
 * Serves the Home widgets from one hook: it listens for a chosen shortcut, tracks it and
 * navigates, and hands back the functions that add and clear shortcuts. Whether the share sheet is
 * wanted lives in a module variable, which openShortcut sets and useSyncExternalStore reads, so
 * that a choice made outside any component still re-renders those using the hook.
 */
import { useEffect, useSyncExternalStore } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { isUserPresent } from '#/core/presence';
import {
  type AppShortcut,
  addShortcut,
  clearShortcuts,
  getShortcutTitle,
  listenForShortcuts,
} from '#/core/shortcuts/shortcuts';
import { navigate } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';

/** Kept outside React, because the card that opens the share sheet may only be mounted later. */
let isSharingPaymentHandle = false;
const listeners = new Set<() => void>();

/**
 * The value changes before the listeners run, because React reads the snapshot again when it is
 * told; setting true twice renders nothing new, as the snapshots compare equal.
 */
function setIsSharingPaymentHandle(isSharing: boolean) {
  isSharingPaymentHandle = isSharing;
  for (const listener of listeners) listener();
}

/**
 * Kept at module level so that its identity is stable: React would subscribe anew after a render
 * that brought a different function.
 */
function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function openShortcut(shortcut: AppShortcut) {
  AnalyticsTracker.track({
    objectName: 'Force Touch',
    actionName: 'Clicked',
    screen: AppScreenNames.HOME,
    properties: { selectedOptionName: getShortcutTitle(shortcut) },
  });
  switch (shortcut) {
    case 'sharePaymentHandle':
      navigate(RouteNames.HOME, { screen: 'Home' });
      return setIsSharingPaymentHandle(true);
    case 'createPaymentLink':
      return navigate(RouteNames.PAYMENT_LINK_CREATE);
    case 'recentTransactions':
      return navigate(RouteNames.TRANSACTIONS);
    case 'createQrCode':
      return navigate(RouteNames.CREATE_QR_CODE);
  }
}

/** For the home screen's widgets, each of which offers what it shows behind the app's icon too. */
export function useAppShortcuts() {
  const showPaymentHandleShareModal = useSyncExternalStore(subscribe, () => isSharingPaymentHandle);

  useEffect(() => {
    isUserPresent().then((isPresent) => {
      if (isPresent) listenForShortcuts(openShortcut);
    });
  }, []);

  return {
    showPaymentHandleShareModal,
    setShowPaymentHandleShareModal: setIsSharingPaymentHandle,
    addShortcut,
    clearShortcuts,
  };
}
