type HiddenPart = 'guided-onboarding' | 'sign-up';

/** No screen leads to these parts of the app. In a development build, an address like `/?sign-up` does. */
export function isAskedFor(part: HiddenPart) {
  return (
    process.env.EXPO_PUBLIC_STAGE === 'development' && globalThis.location?.search === `?${part}`
  );
}
