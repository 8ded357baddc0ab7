/*
 * Sends the typed password with the phone number and, if the server accepts them, goes on to the
 * screen that takes the code. The entry from useJudgedEntry is shared: PasswordPage lets the user
 * fill it, onSuccess reads its value and onFailure refuses it with a reason. Nobody is signed in
 * here; that happens on the next screen, which gets all it needs as route params.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { ForgotPasswordLink } from '#/features/auth/components/ForgotPasswordLink';
import { SEND_ACCOUNT_VERIFICATION_MUTATION } from '#/features/auth/signInDocuments';
import { TOO_MANY_CODES } from '#/features/auth/verificationErrors';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useNextStep } from '#/routes/useNextStep';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { pickSuccess } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { PasswordPage } from './PasswordPage';

const track = createTracker(AppScreenNames.LOGIN_PHONE_PASSWORD);

/** Asks for the account's password before a code goes to a number that nobody has verified yet. */
export function LoginPhonePassword() {
  const { t } = useTranslation();
  const { phone, countrySelected = India } = useAppRoute<'LoginPhonePassword'>().params;
  const { goBack } = useAppNavigation();
  const goOn = useNextStep();
  const password = useJudgedEntry();

  const { send, isSending } = useRequest(SEND_ACCOUNT_VERIFICATION_MUTATION, {
    subject: null,
    pick: pickSuccess,
    onSuccess({ token }) {
      track('Login Password', 'Result', { status: 'Success' });
      // The password travels along because the next screen's resend has to send it again. The
      // country goes on too, as that screen passes it to useLogin.
      const params = { phone, password: password.value, token: token ?? '', countrySelected };
      goOn(RouteNames.LOGIN_PHONE_VERIFY, params);
    },
    onFailure({ answer, message }) {
      // The reason is chosen in order: the text about too many attempts if the error code says so,
      // the general text if an answer came without a message, and otherwise the failure's own
      // message. An answer with TOO_MANY_CODES and a message of its own therefore still shows the
      // text about attempts.
      const isTooOften = answer?.errorCode === TOO_MANY_CODES;
      const reason = answer && !answer.message ? t('login.loginErrorMessage') : message;
      const errorMessage = isTooOften ? t('login.accountVerificationMaxAttempts') : reason;
      track('Login Password', 'Result', { status: 'failure', errorMessage });
      // Refused with the reworded message, so that the entry and the event above carry the same
      // text.
      password.refuse({ answer, message: errorMessage });
    },
  });

  return (
    <PasswordPage
      heading={t('login.verifyYourNumber')}
      subtitle={<ChangeableText text={t('login.verifyYourNumberSubHeading')} onChange={goBack} />}
      password={password}
      buttonText={t('login.getOtp')}
      isBusy={isSending}
      onSubmit={(typed) => send({ phone: { number: phone }, password: typed })}
      track={track}
    >
      <ForgotPasswordLink track={track} disabled={isSending} />
      <View height={3} />
    </PasswordPage>
  );
}
