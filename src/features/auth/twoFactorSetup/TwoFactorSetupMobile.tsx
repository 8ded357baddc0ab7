/*
 * Asks for a phone number, has a code sent to it and moves on to the step that takes the code. The
 * token from the e-mail step arrives as a route parameter, goes out with the number and is passed
 * on unchanged. `useJudgedEntry` holds the typed number and the reason it was refused, and
 * `EntryStep` draws both.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { isValidPhone } from '#/core/formats/phoneNumbers';
import { TwoFactorPage } from '#/features/auth/stepUp/TwoFactorPage';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useNextStep } from '#/routes/useNextStep';
import { EntryStep } from '#/shared/components/inputs/EntryStep';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { SEND_TWO_FACTOR_ADD_MOBILE_OTP } from './documents';

const track = createTracker(AppScreenNames.TWO_FACTOR_SETUP_MOBILE);

/** Takes the phone number that an account without one gets as its second factor. */
export function TwoFactorSetupMobile() {
  const { t } = useTranslation();
  // Proof of the step before. This screen can't be opened usefully without it, because the request
  // and the next step both need it.
  const { token } = useAppRoute<'TwoFactorSetupMobile'>().params;
  const { goBack } = useAppNavigation();
  const goOn = useNextStep();
  // Shared by the request, which reports a refusal through it, and the button, which is disabled
  // while `isValidPhone` turns the value down.
  const number = useJudgedEntry();

  const { send, isSending } = useRequest(SEND_TWO_FACTOR_ADD_MOBILE_OTP, {
    subject: null,
    // Takes the number from what was sent, not from the field, so the next step names the phone
    // that got the code.
    onSuccess(_, { phone }) {
      track('2FA Phone Number', 'Added');
      // `as const` keeps `verificationType` as the literal 'NEW_MOBILE'. Without it the type would
      // widen to string.
      const params = { phone: phone.number, token, verificationType: 'NEW_MOBILE' } as const;
      goOn(RouteNames.TWO_FACTOR_SETUP_OTP, params);
    },
    // If the server answered, the user sees the general text in place of the answer's own message.
    // Without an answer, the request's message is shown. Either way it appears at the field and
    // the number stays editable.
    onFailure: ({ answer, message }) =>
      number.refuse({ message: answer ? t('snackbars.generalNegativeText') : message }),
  });

  return (
    <TwoFactorPage
      title={t('twoFactorAuth.verifyMobileHeading')}
      subTitle={t('twoFactorAuth.verifyMobileSubHeading')}
      onClickBack={goBack}
      backTestID={testId('two-factor-back-button')}
    >
      <EntryStep
        entry={number}
        isValid={isValidPhone}
        invalidText={t('twoFactorAuth.contactNoErrorText')}
        isBusy={isSending}
        onSubmit={(typed) => send({ phone: { number: typed }, token })}
        field={{
          label: t('twoFactorAuth.verifyMobileLabel'),
          type: 'tel',
          maxLength: 10,
          autoComplete: 'tel-national',
          testID: testId('verify-mobile-input'),
        }}
        button={{
          children: t('twoFactorAuth.sendOtp'),
          disabled: !isValidPhone(number.value),
          testID: testId('footer-button'),
        }}
      >
        <View height={3} />
      </EntryStep>
    </TwoFactorPage>
  );
}
