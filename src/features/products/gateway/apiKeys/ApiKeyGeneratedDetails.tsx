/*
 * Shows a newly generated key with its secret, and lets the merchant share it or save it as a CSV
 * file. The key comes from `useNewKey`, and nothing is drawn without both its parts. An attempt to
 * leave is held back and kept in `departure`, which opens the question; a yes replays that same
 * navigation and then forgets the key, a no drops it. Views, presses and outcomes are tracked
 * along the way.
 */
import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { constructTranslatedSentence } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { askBeforeExit } from '#/platform/lifecycle/pageExit';
import { shareText } from '#/platform/otherApps/share';
import { AlertCircle } from '#/quarl/icons/AlertCircle';
import { ArrowDown } from '#/quarl/icons/ArrowDown';
import { CheckCircle } from '#/quarl/icons/CheckCircle';
import { Share } from '#/quarl/icons/Share';
import { Button } from '#/quarl/old/Button';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { ResultPage } from '#/shared/components/pages/ResultPage';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { testId } from '#/shared/theme/testIds';
import { NEW_KEY_POP_UP, trackOnApiKeys, trackOutcome } from './apiKeyEvents';
import { NewApiKeyCard } from './NewApiKeyCard';
import { forgetNewKey, useNewKey } from './newKey';
import { useCsvFileSaver } from './useCsvFileSaver';

const LEAVE_POP_UP = { popUpLabel: 'Are you sure you have saved the API Key details?' };
/**
 * Names the download both when it is pressed and when it ends, so that the two events can be
 * matched.
 */
const DOWNLOAD = 'Download API Key CTA';

const trackPress = (objectName: string, ctaLabel: string) =>
  trackOnApiKeys(objectName, 'Clicked', {
    ctaLabel,
    ctaLocation: 'New API key details Modal',
    screen: AppScreenNames.API_KEYS,
  });

export function ApiKeyGeneratedDetails() {
  // The fallback `{}` lets a missing key be destructured; `id` and `secret` are then undefined and
  // nothing is drawn. The hooks that hold back navigation live in `NewSecret`, so they aren't
  // active in that case.
  const { id, secret } = useNewKey() ?? {};
  return id && secret ? <NewSecret id={id} secret={secret} /> : null;
}

/** The only time that a key's secret is shown, so every way out asks first. */
function NewSecret({ id, secret }: { id: string; secret: string }) {
  const { t } = useTranslation();
  const { show, close } = useSnackbar();
  const { goBack } = useAppNavigation();
  const { dispatch } = useNavigation();
  const { trackModalViewed, trackModalClicked, trackModalClosed } = useModalEvents(
    AppScreenNames.API_KEYS,
  );
  /** Where the merchant was about to go. */
  const [departure, setDeparture] = useState<NavigationAction>();
  const { saveToCsv, isSaving } = useCsvFileSaver({
    onSuccess: () => {
      trackOutcome(DOWNLOAD);
      show({
        variant: 'positive',
        icon: CheckCircle,
        title: t('paymentGateway.apiKeyDetailsDownloadSuccessMessage'),
      });
    },
    // The error's own message goes to tracking only; the merchant reads a fixed, translated text.
    onError: ({ message }) => {
      trackOutcome(DOWNLOAD, message);
      show({
        variant: 'negative',
        icon: AlertCircle,
        title: t('paymentGateway.apiKeyDetailsDownloadFailMessage'),
      });
    },
  });

  // `askBeforeExit` is itself the effect, so a function that it returns runs as the cleanup on
  // unmount.
  useEffect(askBeforeExit, []);

  // An effect event lets the effect below run once per mount and still call the current
  // `trackModalViewed`. As a dependency, that function could count the view again whenever it
  // changed.
  const trackView = useEffectEvent(() => trackModalViewed(NEW_KEY_POP_UP));
  useEffect(() => {
    trackView();
  }, []);

  // This also catches the page's own close button: its `goBack` is stopped here, and the action
  // waits in `departure`.
  usePreventRemove(true, ({ data }) => {
    // The snackbar about the saved file would cover the buttons of the question.
    close();
    trackModalViewed(LEAVE_POP_UP);
    setDeparture(data.action);
  });

  // Clearing `departure` hides the dialog, whose visibility depends on nothing else. Both answers
  // pass through here, each with its own label for tracking.
  const closeQuestion = (ctaLabel: string) => {
    setDeparture(undefined);
    trackModalClicked({ ...LEAVE_POP_UP, ctaLabel });
    trackModalClosed(LEAVE_POP_UP);
  };

  const leave = () => {
    closeQuestion('Yes, Saved');
    trackModalClosed(NEW_KEY_POP_UP);
    // `closeQuestion` has already cleared the state, but `departure` is still the action from this
    // render. It has to be the very action that was held back: React Navigation lets that one
    // through, whereas a new `goBack` would raise the question again.
    if (departure) dispatch(departure);
    // Comes last, and only after a yes: whoever stays still needs the key on the page.
    forgetNewKey();
  };

  const share = () => {
    trackPress('Share API Key CTA', 'Share');
    const message = t('paymentGateway.apiKeyDetailsShareMessage');
    // A failed or refused share is ignored on purpose of the empty `catch`, which keeps the
    // rejection from going unhandled; the key stays on the page for another try.
    shareText(constructTranslatedSentence(message, [secret])).catch(() => {});
  };

  // While the file is being saved, `isSaving` disables sharing and shows the download button as
  // loading.
  const download = () => {
    trackPress(DOWNLOAD, 'Download Key Details');
    saveToCsv({
      headers: ['key_id', 'key_secret'],
      data: [{ id, secret }],
      fileName: 'kestrane-API-keys',
    });
  };

  return (
    <>
      <ResultPage
        title={t('paymentGateway.apiKeyDetailsModalHeader')}
        onClose={goBack}
        closeTestID={testId('api-keys-details-header')}
        actions={
          <>
            <Button
              variantColor="light"
              size="large"
              block
              icon={Share}
              disabled={isSaving}
              onClick={share}
            >
              {t('paymentGateway.apiKeyDetailsModalPrimaryButtonText')}
            </Button>
            <Button
              variant="secondary"
              variantColor="light"
              size="large"
              block
              icon={ArrowDown}
              loading={isSaving}
              loadingLabel={t('paymentGateway.apiKeyDetailsModalFileSavingText')}
              onClick={download}
              testID={testId('download-button')}
            >
              {t('paymentGateway.apiKeyDetailsModalSecondaryButtonText')}
            </Button>
          </>
        }
      >
        <NewApiKeyCard id={id} secret={secret} />
      </ResultPage>
      <QuestionDialog
        visible={departure !== undefined}
        picture="document"
        question={t('paymentGateway.apiKeySavedWarningModalHeader')}
        explanation={t('paymentGateway.apiKeySavedWarningModalContent')}
        mainAnswer={{
          label: t('paymentGateway.apiKeySavedWarningModalPrimaryButtonText'),
          // The main answer is to stay: the held-back action is dropped, and the next attempt to
          // leave asks again.
          onClick: () => closeQuestion('No, Go Back'),
        }}
        otherAnswer={{
          label: t('paymentGateway.apiKeySavedWarningModalTertiaryButtonText'),
          onClick: leave,
        }}
      />
    </>
  );
}
