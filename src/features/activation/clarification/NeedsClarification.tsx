/*
 * Loads the activation record and hands it to the form. Until there is one, it shows a placeholder
 * or, after a failure, an error with a way to try again, both under the same header as the form.
 */
import { useActivation } from '#/features/activation/record/useActivation';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error } from '#/shared/components/placeholders/Error';
import { FormPlaceholder } from '#/shared/components/placeholders/FormPlaceholder';
import { ClarificationForm } from './ClarificationForm';
import { ClarificationHeader } from './ClarificationHeader';

/** Where merchants answer what a reviewer still has to know before their account is activated. */
export function NeedsClarification() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { activationData: record, isRefreshing, error, reload } = useActivation();
  // A null record counts as a failure even without an error, whereas an undefined one is still
  // loading.
  const hasFailed = record === null || Boolean(error);

  // Checked before the failure, so an error during a refresh doesn't unmount the form and lose
  // what was typed into it.
  if (record) return <ClarificationForm record={record} isRefreshing={isRefreshing} />;
  // Back leads straight out here, as nothing can have been typed yet.
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <ClarificationHeader onBack={goBack} />
      {hasFailed ? (
        <Error description={t('error.subHeading')} onRetry={reload} />
      ) : (
        <FormPlaceholder />
      )}
    </SafeAreaView>
  );
}
