/*
 * Loads the merchant's record and the way the user signed up, and shows the activation forms once
 * both are known. Until then there is a placeholder, or an error with a retry if either request
 * fails. The forms are keyed by the record's id, so another merchant's record starts them afresh.
 * Both the header's back button and the dialog's answers go through `useLeaveQuestion`, which
 * decides whether leaving needs a question first.
 */
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { trackOnForm } from '#/features/activation/formEvents';
import { useActivation } from '#/features/activation/record/useActivation';
import { useSignupDetails } from '#/features/activation/record/useSignupDetails';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { popToTop } from '#/routes/navigationRef';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error } from '#/shared/components/placeholders/Error';
import { FormPlaceholder } from '#/shared/components/placeholders/FormPlaceholder';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { useLeaveQuestion } from '#/shared/forms/useLeaveQuestion';
import { FormTabs } from './FormTabs';
import { SignupPausedNotice } from './SignupPausedNotice';

/** In the theme's units. */
const TAB_BAR_HEIGHT = 5;

/** Where new merchants tell what the company has to know before it lets them take money. */
export function ActivationTabs() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const isSignupOpen = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_SIGNUP);
  const { activationData: record, ...recordQuery } = useActivation();
  const { isSignupViaMobile, isEmailVerified, ...signupQuery } =
    useSignupDetails('cache-and-network');

  // A null record counts as known: the server has answered, though without a merchant. Only
  // undefined means that the answer is still to come.
  const isKnown = record !== undefined && isSignupViaMobile !== undefined;
  // Once both are known, a failed refresh doesn't take the forms away, and with them what the user
  // has typed.
  const hasFailed = !isKnown && Boolean(recordQuery.error ?? signupQuery.error);
  const isSubmitted = record?.activation?.isFormSubmitted === true;
  // The question depends on whether the form was submitted, not on whether anything was typed:
  // untouched forms count as unfinished too.
  const { leave, question } = useLeaveQuestion({
    hasChanges: isKnown && !isSubmitted,
    // From unfinished forms the way out is Home, as the dialog says; otherwise it is the screen
    // before.
    onLeave: () => (isKnown && !isSubmitted ? popToTop() : goBack()),
  });

  // Asks for both again, even if one has failed. Neither call rejects, since a new failure shows
  // through `error`.
  const reload = () => {
    recordQuery.reload();
    signupQuery.reload();
  };

  // The events tell of the click, so they are sent even if the user then decides to stay.
  const handleBack = () => {
    trackOnForm('Exit To Home', 'Clicked');
    trackOnForm('Back', 'Clicked');
    leave();
  };

  // Waits for the record, so the notice doesn't flash up while it loads. A merchant who has
  // reached a milestone can go on even while sign-up is closed.
  if (!isSignupOpen && record && !record.activation?.milestone) return <SignupPausedNotice />;
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header title={t('activation.activationDetails')} hasShadow={false} onBack={handleBack} />
      {isKnown && (
        <FormTabs
          key={record?.id}
          record={record}
          isRefreshing={recordQuery.isRefreshing}
          isReloading={recordQuery.isReloading}
          isSignupViaMobile={isSignupViaMobile}
          isEmailVerified={isEmailVerified === true}
        />
      )}
      {!isKnown && !hasFailed && (
        <View padding={[TAB_BAR_HEIGHT, 0, 0]}>
          <FormPlaceholder />
        </View>
      )}
      {hasFailed && <Error description={t('error.subHeading')} onRetry={reload} />}
      <QuestionDialog
        visible={question.visible}
        question={t('activation.exitModalHeader')}
        explanation={t('activation.exitModalContent').trim()}
        mainAnswer={{
          label: t('activation.exitModalPrimaryButtonText'),
          onClick: () => {
            trackOnForm('Exit To Home Modal Stay', 'Clicked');
            question.onStay();
          },
        }}
        otherAnswer={{
          label: t('activation.exitModalTertiaryButtonText'),
          // Tracked before `onLeave`, which may take this screen away.
          onClick: () => {
            trackOnForm('Exit To Home Modal Leave', 'Clicked');
            question.onLeave();
          },
        }}
      />
    </SafeAreaView>
  );
}
