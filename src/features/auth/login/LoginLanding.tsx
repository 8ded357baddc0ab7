/*
 * Starts the login: it takes an e-mail address or phone number, lets the user choose a country,
 * and offers Google as another way in. An address leads to the password page, a number goes to
 * usePhoneLogin, and Google's result comes back through the callbacks of useGoogleLogin. All ways
 * on wait until the organisation of the chosen country is known, because isBusy includes that
 * lookup. The country itself lives in the country provider, while the typed entry and the open
 * selector belong to this page.
 */
import { useEffect, useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { FIRST_TIME_TO_BE_INTERACTIVE } from '#/core/analytics/performanceTraceNames';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useCountry } from '#/core/country/CountryProvider';
import { type Country, getCountryFromCode, India } from '#/core/country/countries';
import { AccountNotFoundModal } from '#/features/auth/components/AccountNotFoundModal';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { GoogleSignInButton } from '#/features/auth/components/GoogleSignInButton';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { OrDivider } from '#/features/auth/components/OrDivider';
import { useGoogleLogin } from '#/features/auth/components/useGoogleLogin';
import { useLogout } from '#/features/auth/session/useLogout';
import { isValidEmail, isValidPhone } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { GoogleSignInError } from '#/platform/otherApps/googleAccount';
import { AppPerformanceTrackModule } from '#/platform/reports/performanceTraces';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { useNavigationContext } from '#/routes/NavigationContext';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { testId } from '#/shared/theme/testIds';
import { CountryButton } from './CountryButton';
import { CountrySelector } from './CountrySelector';
import { isSignupOpen, openSignup } from './openSignup';
import { SignupPrompt } from './SignupPrompt';
import { TermsLine } from './TermsLine';
import { useContactEntry } from './useContactEntry';
import { useOrganisationLookup } from './useOrganisationLookup';
import { usePhoneLogin } from './usePhoneLogin';

const track = createTracker(AppScreenNames.LOGIN_LANDING);

export function LoginLanding() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { setStack } = useNavigationContext();
  const { activeCountry, changeActiveCountry } = useCountry();
  // Derived from the provider's code on each render rather than kept in state, so the page cannot
  // show a different country from the one that is active.
  const country = getCountryFromCode(activeCountry);
  const { lookUpOrganisation, isOrganisationKnown, isLookingUp } = useOrganisationLookup();
  const entry = useContactEntry({
    screen: AppScreenNames.LOGIN_LANDING,
    invalidText: t('login.loginInvalidError'),
  });

  const [isChoosingCountry, setIsChoosingCountry] = useState(false);

  const logout = useLogout();
  const showFailure = useFailureSnackbar();
  const { loginWithPhone, isSendingOtp } = usePhoneLogin({
    track,
    countrySelected: country,
    entry,
  });
  const google = useGoogleLogin({
    track,
    details: { countrySelected: country },
    onAccepted: () =>
      track('Login', 'Result', { status: 'success', type: 'GAuth', isReferral: false }),
    // Called when Google handed over no account. A dismissed chooser is tracked but shows no
    // message, as the user closed it on purpose, while any other error is reported in a snackbar.
    onNoAccount(error) {
      track('Login', 'Initiated', { type: 'GAuth', errorMessage: error.message });
      const isUsersWish = error instanceof GoogleSignInError && error.reason === 'dismissed';
      if (!isUsersWish) showFailure(t('login.errorPlayServices'));
    },
    onFailure({ answer, message }) {
      // Without an answer the server may still have opened a session, so a logout is sent that is
      // allowed to fail. This is also the one case tracked as a failed result here, while the
      // snackbar appears with or without an answer.
      if (!answer) {
        logout({ isBestEffort: true });
        const outcome = { status: 'failure', errorMessage: message };
        track('Login', 'Result', { ...outcome, type: 'GAuth', isReferral: false });
      }
      showFailure(message);
    },
  });
  // An unknown organisation blocks Next and Google, but the text field is closed only while a code
  // is sent or Google is at work. The user can therefore go on typing during a lookup.
  const isBusy = !isOrganisationKnown || isSendingOtp || google.isBusy;

  // The empty dependency list ends the trace after the first mount and not on later renders. The
  // optional call covers platforms where the native module is absent.
  useEffect(() => AppPerformanceTrackModule?.stopTrace(FIRST_TIME_TO_BE_INTERACTIVE), []);

  function handleNextClick() {
    // Trimmed before judging, so '9876500001 ' with its trailing space is looked at as a ten-digit
    // number.
    const identifier = entry.value.trim();
    entry.clearError();
    dismissKeyboard();
    // Enter in the field reaches this function even while the button is disabled, so the empty and
    // busy cases have to be stopped here too.
    if (!identifier || isBusy) return;
    if (isValidEmail(identifier)) {
      track('Login', 'Initiated', { type: 'Email' });
      navigate(RouteNames.LOGIN_EMAIL, { email: identifier, countrySelected: country });
    } else if (isValidPhone(identifier)) {
      loginWithPhone(identifier);
    } else {
      entry.refuseText(t('login.loginInvalidError'));
    }
  }

  function handleGoogleClick() {
    track('Login', 'Initiated', { type: 'GAuth' });
    // Both events go out before the chooser opens, so a login the user then dismisses has been
    // counted as a request as well.
    track('Login', 'Request', { type: 'GAuth', isReferral: false });
    google.chooseAccount();
  }

  function navigateToSignup() {
    track('Signup CTA', 'Clicked');
    openSignup(setStack);
  }

  function handleOAuthModalClose() {
    // The modal is visible as long as an unknown e-mail is remembered, so forgetting it is what
    // closes the modal. The click is tracked only if the sign-up is open, but openSignup is called
    // either way.
    google.forgetUnknownEmail();
    if (isSignupOpen()) track('Signup CTA', 'Clicked');
    openSignup(setStack);
  }

  function openCountrySelector() {
    // The keyboard is put away first so that it does not cover the selector.
    dismissKeyboard();
    setIsChoosingCountry(true);
    track('Country Dropdown', 'Clicked');
  }

  function setCountry(chosen: Country) {
    // The lookup is skipped in one case: India chosen again while it is active and its
    // organisation is known. Choosing Malaysia twice looks it up twice, and going back from
    // Malaysia to India looks up too, which keeps a late answer for Malaysia from counting. The
    // comparison uses the country of this render, so it still sees the old one.
    const isSettled = chosen === India && country === India && isOrganisationKnown;
    if (!isSettled) lookUpOrganisation(chosen);
    changeActiveCountry(chosen.code);
    setIsChoosingCountry(false);
    // Picked out one by one so that the event carries the code and name and not the whole country
    // object.
    const { code, name } = chosen;
    track('Country', 'Selected', { country: { code, name } });
  }

  return (
    <AuthBase>
      <AuthBase.Heading>{t('login.loginHeading')}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>
        <Text>{t('login.loginSubHeading')}</Text>
      </AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <Text size="small" color="shade.970">
          {t('login.loginLabel')}
        </Text>
        <View flexDirection="row" gap={1} margin={['6px', 0, 0]}>
          <CountryButton country={country} onClick={openCountrySelector} />
          <View flex={1}>
            <TextInput
              {...entry.fieldProps}
              accessibilityLabel={t('login.loginLabel')}
              onSubmit={handleNextClick}
              disabled={isSendingOtp || google.isBusy}
              returnKeyType="next"
              testID={testId('login-input')}
            />
          </View>
        </View>
        <SignupPrompt onClick={navigateToSignup} />
        <Button
          size="large"
          block
          disabled={!entry.value || isBusy || Boolean(entry.fieldProps.errorText)}
          onClick={handleNextClick}
          testID={testId('next-button')}
        >
          {t(isLookingUp ? 'login.loading' : 'login.next')}
        </Button>
      </AuthBase.Body>
      <AuthBase.Footer>
        <OrDivider />
        <GoogleSignInButton onClick={handleGoogleClick} disabled={isBusy || country !== India} />
        <TermsLine webView={RouteNames.WEBVIEW_LOGIN} />
      </AuthBase.Footer>
      <AccountNotFoundModal
        visible={Boolean(google.unknownEmail)}
        email={google.unknownEmail}
        advice={t('login.signupInstead')}
        onClose={handleOAuthModalClose}
      />
      <LoginBlockModal {...google.blockModal} />
      <CountrySelector
        visible={isChoosingCountry}
        onDismiss={() => setIsChoosingCountry(false)}
        selectedCountry={country}
        onCountrySelect={setCountry}
      />
    </AuthBase>
  );
}
