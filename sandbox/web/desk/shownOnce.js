// @ts-check

/** What the app shows once on a device has been shown there. */
export const shownOnce = {
  FIRST_TIME_APP_LAUNCH: 'false',
  ADVANCED_SEARCH_TOOLTIP_SHOWN: '1',
  PAYMENT_GATEWAY_INTEGRATION_MODAL_SHOWN: 'true',
  PUSH_NOTIFICATION_MODAL_SHOWN: '1',
  PAYMENT_HANDLE_ONBOARDING_INITITATED: 'true',
};

/** So have the introductions that stand in the place of a list. */
export const listsShownOnce = {
  PAYMENT_LIST_ONBOARDING: 'false',
  REFUNDS_ONBOARDING: 'false',
  FAILED_PAYMENT_ONBOARDING: 'false',
  EMPTY_SETTLEMENTS_SCREEN_COUNT: '1',
};
