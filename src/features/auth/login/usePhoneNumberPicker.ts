/*
 * Asks the phone for a number at most once in the life of the hook and tracks how the popup ended.
 * The caller gets a text in every case, even when the platform call fails, so it needs no error
 * handling of its own.
 */
import { useRef } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { os } from '#/platform/os';
import { askForPhoneNumber } from '#/platform/otherApps/phoneNumberHint';

const INDIAN_COUNTRY_CODE = '+91';

/**
 * Each value is a whole argument list for track. The key may be undefined because a failed call
 * has no code; such a call, or an unlisted code, is not tracked.
 */
const REFUSALS = new Map<string | undefined, Parameters<ReturnType<typeof createTracker>>>([
  ['NONE_OF_THE_ABOVE', ['Phone Number Popup', 'Clicked', { clickedOption: 'None Of The Above' }]],
  ['DISMISSED', ['Phone Number Popup', 'Closed']],
  ['NO_PHONE_NUMBER_AVAILABLE', ['No Phone Number Popup', 'Closed']],
  ['GOOGLE_SERVICES_ERROR', ['No Phone Number Popup (Google Services Not Available)', 'Closed']],
]);

/** Offers the numbers that the phone knows, once a screen, so that nobody has to type theirs. */
export function usePhoneNumberPicker(screen: AppScreenName) {
  const track = createTracker(screen);
  const isOffered = useRef(false);

  /** The empty text when there is nothing to fill in. */
  async function getPhoneNumberFromDevice() {
    const isEnabled = RemoteConfig.getValue(RemoteConfigKeys.ANDROID_PHONE_NUMBER_HINT_PICKER);
    // These checks come before the ref is set, so a switched-off picker doesn't use up the one
    // offer.
    if (os === 'ios' || isOffered.current || !isEnabled) return '';

    track('Phone Number Popup', 'Displayed');
    // Set before the wait, so a second call while the popup is open returns at once.
    isOffered.current = true;
    const hint = await askForPhoneNumber().catch(() => undefined);
    if (hint?.phoneNumber) {
      track('Phone Number Popup', 'Clicked', { clickedOption: 'Phone Number' });
      // '+91' and ten digits become the ten digits; a number from another country keeps its code.
      return hint.phoneNumber.replace(INDIAN_COUNTRY_CODE, '');
    }
    const refusal = REFUSALS.get(hint?.code);
    if (refusal) track(...refusal);
    return '';
  }

  return { getPhoneNumberFromDevice };
}
