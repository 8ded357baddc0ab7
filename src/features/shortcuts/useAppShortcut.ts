/*
 * Connects a Home widget to the shortcuts behind the app's icon. The hook adds the widget's
 * shortcut and, once isUserPresent answers yes, passes openShortcut on as the listener; a chosen
 * shortcut is then tracked and turned into navigation. Sharing the payment handle also raises the
 * request kept in shareRequest.
 */
import { useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { isUserPresent } from '#/core/presence';
import {
  type AppShortcut,
  addShortcut,
  getShortcutTitle,
  listenForShortcuts,
} from '#/core/shortcuts/shortcuts';
import { navigate } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { requestShare } from './shareRequest';

function openShortcut(shortcut: AppShortcut) {
  AnalyticsTracker.track({
    objectName: 'Force Touch',
    actionName: 'Clicked',
    screen: AppScreenNames.HOME,
    properties: { selectedOptionName: getShortcutTitle(shortcut) },
  });
  switch (shortcut) {
    case 'sharePaymentHandle':
      // The request stays set until endShareRequest is called, so a card that mounts after this
      // navigation still finds it.
      navigate(RouteNames.HOME, { screen: 'Home' });
      return requestShare();
    case 'createPaymentLink':
      return navigate(RouteNames.PAYMENT_LINK_CREATE);
    case 'recentTransactions':
      return navigate(RouteNames.TRANSACTIONS);
    case 'createQrCode':
      return navigate(RouteNames.CREATE_QR_CODE);
  }
}

/**
 * Offers what a widget of Home shows behind the app's icon, too, and opens whichever shortcut is
 * chosen there.
 */
export function useAppShortcut(shortcut: AppShortcut, isOffered = true) {
  // Runs again when the shortcut or the offer changes; with isOffered false nothing is added.
  useEffect(() => {
    if (isOffered) addShortcut(shortcut);
  }, [shortcut, isOffered]);

  useEffect(() => {
    isUserPresent().then((isPresent) => {
      if (isPresent) listenForShortcuts(openShortcut);
    });
  }, []);
}
