// @ts-check

/** What the app shows once on a device has been shown there. */
export const shownOnce = {
  FIRST_TIME_APP_LAUNCH: 'false',
  ADVANCED_SEARCH_TOOLTIP_SHOWN: '1',
  PAYMENT_GATEWAY_INTEGRATION_MODAL_SHOWN: 'true',
  PUSH_NOTIFICATION_MODAL_SHOWN: '1',
};
