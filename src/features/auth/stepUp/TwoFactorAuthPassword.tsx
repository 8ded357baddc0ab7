/*
 * Asks for the password again and sends it for a pass. The typed text goes from `PasswordStep` to
 * the request; a refusal returns through `password`, the entry both share, so that the step can
 * show it at the field. Success is handled by `useStepUp`, just as on the page that takes a code.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { PasswordStep } from '#/features/auth/components/PasswordStep';
import { LOGIN_TWO_FACTOR_PASSWORD_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { TwoFactorPage } from './TwoFactorPage';
import { useFeaturePart } from './useFeaturePart';
import { useStepUp } from './useStepUp';

const track = createTracker(AppScreenNames.TWO_FACTOR_AUTH_PASSWORD);

/** Before a sensitive change, whoever signs in by phone proves the password. */
export function TwoFactorAuthPassword() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  // Names the pending change, and fills the gap in the subtitle.
  const featurePart = useFeaturePart();
  const password = useJudgedEntry();
  // `onFailure` must stay after the spread: a later property replaces an earlier one of the same
  // name, and a refusal has to reach the entry.
  const { send, isSending } = useRequest(LOGIN_TWO_FACTOR_PASSWORD_MUTATION, {
    subject: null,
    ...useStepUp(track),
    onFailure: password.refuse,
  });

  return (
    <TwoFactorPage
      title={t('twoFactorAuth.enterPasswordHeading')}
      subTitle={constructTranslatedSentence(t('twoFactorAuth.enterPasswordSubHeading'), [
        featurePart,
      ])}
      onClickBack={goBack}
    >
      <PasswordStep
        entry={password}
        isBusy={isSending}
        onSubmit={(typed) => {
          // Recorded before the request goes out, so the attempt counts whatever its outcome.
          track('2FA Login', 'Request');
          send({ password: typed });
        }}
        field={{ testID: testId('two-factor-password-input') }}
        button={{
          children: t('twoFactorAuth.footerCTALabel'),
          testID: testId('two-factor-footer-button'),
        }}
      >
        <View height={3} />
      </PasswordStep>
    </TwoFactorPage>
  );
}
