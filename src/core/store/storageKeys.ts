import { storageKey } from './recentSearchKeys';

/**
 * Whether a value outlives its user's sign-out. If the server can't be told of that, the app starts
 * afresh, and other values go than after an orderly one.
 */
type Life = 'stays' | 'goes' | 'goes if told' | 'goes if untold';

/** The values that older versions of the app may have left on the device, too. */
const olderValues = {
  CSRF_TOKEN: 'goes if untold',
  MERCHANT_ID: 'goes',
  ORG_ID: 'goes if untold',
  ORG_NAME: 'goes',
  USER_ID: 'goes',
  USER_EMAIL: 'goes',
  USER_NAME: 'stays',
  USER_ROLE: 'goes',
  FIRST_TIME_APP_LAUNCH: 'goes if untold',
  SUCCESS_POINTS: 'goes if untold',
  TIMES_RATING_SHOWN: 'goes if untold',
  RATING_SUBMITTED: 'goes if untold',
  VERIFY_EMAIL_TOKEN: 'stays',
  PAYMENT_GATEWAY_INTEGRATION_MODAL_SHOWN: 'stays',
  PAYMENT_HANDLE_NEW_USER: 'stays',
  PH_EXPERIMENT: 'goes if untold',
  PAYMENT_HANDLE_ONBOARDING_INITITATED: 'stays',
  USER_PHONE_NUMBER: 'goes',
  USER_LOGIN_SOURCE: 'goes',
  LAST_AUTHENTICATED_INTERACTION: 'goes',
  PAYMENT_HANDLE_OPTIONAL_AMOUNT_BOTTOMSHEET_SHOWN: 'stays',
  ONBOARDING_WIDGET_ACTIVATED: 'stays',
  INAPP_UPDATE_AVOIDED_DATE: 'goes if untold',
  PAYMENT_HANDLE_SHARE_SUCCESS_SHOWN_COUNT: 'goes if untold',
  PAYMENT_LINK_CREATE_SUCCESS_SHOWN_COUNT: 'stays',
  ADD_FUNDS_SUCCESS_SHOWN_COUNT: 'stays',
  ON_DEMAND_SETTLEMENT_BANNER_SHOWN: 'goes if untold',
  PAYMENT_REFUND_SUCCESS_SHOWN_COUNT: 'stays',
  EMAIL_NOTIFICATION_CHANGE_SUCCESS_SHOWN_COUNT: 'stays',
  SMS_NOTIFICATION_TOGGLE_SUCCESS_SHOWN_COUNT: 'stays',
  QR_CODE_CREATION_SUCCESS_SHOWN_COUNT: 'stays',
  ADVANCED_SEARCH_TOOLTIP_SHOWN: 'goes if untold',
  COUNTRY_CODE_SELECTED: 'stays',
  PUSH_NOTIFICATION_MODAL_SHOWN: 'goes if untold',
  EMPTY_SETTLEMENTS_SCREEN_COUNT: 'stays',
  KST_COOKIE: 'goes if untold',
  NEW_SIGNUP: 'stays',
  PAYMENT_LIST_ONBOARDING: 'stays',
  REFUNDS_ONBOARDING: 'stays',
  FAILED_PAYMENT_ONBOARDING: 'stays',
} satisfies Record<string, Life>;

/** All that the device keeps. */
const storedValues = {
  ...olderValues,
  [storageKey.payments]: 'goes if told',
  [storageKey.paymentLinks]: 'goes if told',
  [storageKey.settlements]: 'goes if told',
  [storageKey.refunds]: 'stays',
  OPEN_MONEY_ORDERS: 'stays',
  NEWS: 'stays',
  UNNAMED_PANS: 'stays',
  OWED_SIGN_OUTS: 'stays',
  LEFT_COOKIES: 'stays',
} satisfies Record<string, Life>;

export type StorageKey = keyof typeof storedValues;

const listKeys = <Key extends string>(values: Record<Key, Life>) => Object.keys(values) as Key[];

/** In the order in which they are copied from the store of older versions. */
export const storageKeys = listKeys(olderValues);

const listKeysThat = (...lives: Life[]) =>
  listKeys(storedValues).filter((key) => lives.includes(storedValues[key]));

export const keysOfToldSignOut = listKeysThat('goes', 'goes if told');
export const keysOfUntoldSignOut = listKeysThat('goes', 'goes if untold');
