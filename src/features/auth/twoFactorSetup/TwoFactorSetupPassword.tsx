/*
 * Creates a password and then asks for two-factor authentication to be switched on. These are two
 * separate requests: the second starts only after the first has succeeded, and it can be repeated
 * alone. The password that was created is kept in a ref, which is how a later submit knows which
 * of the two to send. Refusals of the password are shown at its entry, while failures of the
 * update are handled inside useTwoFactorAuthUpdate.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { PasswordStep } from '#/features/auth/components/PasswordStep';
import { IS_TWO_FACTOR_PASSWORD_ENABLED } from '#/features/auth/stepUp/documents';
import { TwoFactorPage } from '#/features/auth/stepUp/TwoFactorPage';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { TWO_FACTOR_CREATE_PASSWORD } from './documents';
import { useTwoFactorAuthUpdate } from './useTwoFactorAuthUpdate';

const screen = AppScreenNames.TWO_FACTOR_SETUP_PASSWORD;
const track = createTracker(screen);

/** Gives whoever signs in by phone alone a password as their second factor. */
export function TwoFactorSetupPassword() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { goBack } = useAppNavigation();
  const { twoFactorAuthUpdate, isUpdating } = useTwoFactorAuthUpdate(screen);
  const password = useJudgedEntry();
  // Set only once a password has been created. It is a ref because nothing rendered depends on it
  // and handleSubmit needs just its latest value.
  const createdPassword = useRef('');

  const { send, isSending } = useRequest(TWO_FACTOR_CREATE_PASSWORD, {
    subject: () => t('twoFactorAuth.createPasswordHeading'),
    pick: () => true,
    // Users on this page had no password, so an existing one is the one that was just created.
    async find() {
      // Goes past the cache, since an answer stored before the password was created would still
      // say that there is none.
      const { data } = await client.query({
        query: IS_TWO_FACTOR_PASSWORD_ENABLED,
        fetchPolicy: 'network-only',
      });
      const answer = data?.twoFactorPasswordEnabled;
      // The answer is a union, so the field is looked for before it is read. A false flag, another
      // member of the union and an absent answer all come out as undefined; only a confirmed
      // password gives true.
      return (answer && 'isPasswordEnabled' in answer && answer.isPasswordEnabled) || undefined;
    },
    // The password comes from the variables that were sent, as the mutation's answer doesn't
    // contain it. It has to be stored before the update starts, so that a failed update can be
    // retried without creating it again.
    onSuccess(_, created) {
      createdPassword.current = created.password;
      track('2FA Password', 'Added');
      enableTwoFactorAuth();
    },
    // Only an unknown end keeps its own message; for the others the user reads the general text.
    onFailure: ({ end, message }) =>
      password.refuse({
        message: end === 'UNKNOWN' ? message : t('twoFactorAuth.somethingWentWrong'),
      }),
  });

  function handleSubmit(typed: string) {
    // A password can't be created twice, so if only the last step has failed, only that one is
    // repeated.
    if (typed === createdPassword.current) enableTwoFactorAuth();
    else send({ password: typed, confirmPassword: typed });
  }

  function enableTwoFactorAuth() {
    track('Enable 2FA', 'Request', { type: 'password' });
    twoFactorAuthUpdate();
  }

  return (
    <TwoFactorPage
      title={t('twoFactorAuth.createPasswordHeading')}
      subTitle={t('twoFactorAuth.createPasswordSubHeading')}
      onClickBack={goBack}
      backTestID={testId('two-factor-password-back-icon')}
    >
      <PasswordStep
        entry={password}
        isBusy={isSending || isUpdating}
        onSubmit={handleSubmit}
        field={{
          label: t('twoFactorAuth.createPasswordLabel'),
          helpText: t('twoFactorAuth.passwordCondition'),
          autoComplete: 'new-password',
          testID: testId('create-password-input'),
        }}
        button={{
          children: t('twoFactorAuth.enableTwoStepVerification'),
          disabled: false,
          testID: testId('footer-button'),
        }}
      >
        <View height={3} />
      </PasswordStep>
    </TwoFactorPage>
  );
}
