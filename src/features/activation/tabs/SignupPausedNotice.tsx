/*
 * Shows a dialog that stays open as long as it is rendered, with one answer that opens a form
 * outside the app and another that goes back.
 */
import { LEAD_GENERATION_FORM_URL } from '#/core/urls/urls';
import { useTranslation } from '#/i18n/i18n';
import { openUrl } from '#/platform/otherApps/openUrl';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';

/** Stands in the place of the forms while the company takes in no new merchants. */
export function SignupPausedNotice() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  return (
    <QuestionDialog
      visible
      question={t('activation.l1BlockedTitle')}
      explanation={t('activation.l1BlockedDescription')}
      mainAnswer={{
        label: t('activation.l1BlockedTakeToForm'),
        // Opening the address may fail. The rejection is swallowed so that it does not surface as
        // an unhandled error, and the dialog remains for another try.
        onClick: () => {
          openUrl(LEAD_GENERATION_FORM_URL).catch(() => {});
        },
      }}
      otherAnswer={{ label: t('activation.l1BlockedExitHome'), onClick: goBack }}
    />
  );
}
