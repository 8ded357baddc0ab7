/*
 * Runs the API keys screen, on which the merchant's record and keys decide what is shown: the
 * website form, the page that generates a key, or the list of keys. No step is stored; it is
 * worked out anew on each render, so an action moves the screen on by reloading the record behind
 * it. Sending a website reloads the access data, and generating a key reloads the keys. The two
 * dialogs, one for a store just added and one for leaving, lie over whichever step is current.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { MERCHANT_VERIFY_WEBSITE_MUTATION } from '#/features/products/gateway/documents';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error as LoadingError } from '#/shared/components/placeholders/Error';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { ApiKeyGenerate } from './ApiKeyGenerate';
import { ApiKeyRegenerate } from './ApiKeyRegenerate';
import { trackOnApiKeys } from './apiKeyEvents';
import { chooseKeyStep } from './keyStep';
import { useNewKey } from './newKey';
import { useApiKeyGenerator } from './useApiKeyGenerator';
import { useKeyRecord } from './useKeyRecord';
import { VerificationSuccessModal } from './VerificationSuccessModal';
import { WebsiteForm } from './WebsiteForm';
import { getFormattedUrl } from './websiteUrl';

/**
 * These labels go to analytics and so stay in English, whatever language the dialogs are shown in.
 */
const EXIT_POP_UP = { popUpLabel: 'Are you sure you want to exit?' };
const ADDED_POP_UP = { popUpLabel: 'Online Store Added' };

/** Leads from the merchant's website to an API key, and then lists the keys. */
export function WebsiteAndAppVerification() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const showFailure = useFailureSnackbar();
  const { trackModalViewed, trackModalClicked, trackModalClosed } = useModalEvents(
    AppScreenNames.API_KEYS,
  );
  const { merchant, apiKeys, isLoading, hasFailed, hasWebsite, reloadAccess, reloadKeys } =
    useKeyRecord();
  const newKey = useNewKey();
  // True only for a record without a secret, which `useApiKeyGenerator` keeps when the answer
  // never came. With no new key at all, nothing is lost.
  const isSecretLost = newKey !== undefined && !newKey.secret;
  // Undefined while loading or after a failure, because missing data would otherwise pass for a
  // merchant without a website and bring up the form.
  const step = isLoading || hasFailed ? undefined : chooseKeyStep(merchant, apiKeys, isSecretLost);
  // Held here and not in the form, so the typed text outlasts the form when another step, or the
  // spinner, takes its place.
  const [typedUrl, setTypedUrl] = useState('');
  const [isAdded, setIsAdded] = useState(false);
  const [isExitAsked, setIsExitAsked] = useState(false);
  const generation = useApiKeyGenerator({ reloadKeys });

  const websiteUpdate = useRequest(MERCHANT_VERIFY_WEBSITE_MUTATION, {
    subject: () => t('paymentGateway.addStoreText'),
    pick: () => true,
    // Gives true or null, never false or undefined. `hasWebsite` fetches the record afresh and
    // compares the addresses character by character.
    find: async ({ businessWebsite }) =>
      (await hasWebsite(businessWebsite.businessWebsiteMainPage ?? '')) || null,
    onEnd({ end }) {
      // An unknown end may still have put the website on record, so only a request that surely
      // wasn't done skips the reload. The reload is what leads from the form to the next step.
      if (end !== 'NOT_DONE') reloadAccess();
    },
    onSuccess() {
      setIsAdded(true);
      trackModalViewed(ADDED_POP_UP);
    },
    // Only an unknown end brings its own message; other failures share one general text.
    onFailure: ({ end, message }) =>
      showFailure(end === 'UNKNOWN' ? message : t('paymentGateway.generateApiKeyFailure')),
  });

  const reload = () => {
    reloadAccess();
    reloadKeys();
  };

  // Leaving is questioned on the website step alone. Elsewhere, also while loading or after a
  // failure, the screen closes at once.
  const handleBack = () => {
    trackOnApiKeys('Back', 'Clicked');
    if (step !== 'VERIFY_WEBSITE_AND_APP') {
      goBack();
      return;
    }
    trackModalViewed(EXIT_POP_UP);
    setIsExitAsked(true);
  };

  // Shared by both answers: the click is reported before the closing, and the label tells which
  // answer it was.
  const closeExitQuestion = (ctaLabel: string) => {
    trackModalClicked({ ...EXIT_POP_UP, ctaLabel });
    trackModalClosed(EXIT_POP_UP);
    setIsExitAsked(false);
  };

  const exit = () => {
    closeExitQuestion('Exit');
    goBack();
  };

  // Any way of closing this modal ends here and is reported as 'Got it'.
  const closeAdded = () => {
    trackModalClicked({ ...ADDED_POP_UP, ctaLabel: 'Got it' });
    trackModalClosed(ADDED_POP_UP);
    setIsAdded(false);
  };

  const renderStep = () => {
    switch (step) {
      case 'VERIFY_WEBSITE_AND_APP':
        return (
          <WebsiteForm
            websiteUrl={typedUrl}
            onChange={setTypedUrl}
            isSending={websiteUpdate.isSending}
            onSend={(businessWebsiteMainPage) =>
              websiteUpdate.send({ businessWebsite: { businessWebsiteMainPage } })
            }
          />
        );
      // A lost secret is mentioned only if there are keys: with a lost secret and no keys the page
      // gets false, with one key true. The merchant's first website is shown, or an empty text if
      // there is none.
      case 'GENERATE_API':
        return (
          <ApiKeyGenerate
            websiteUrl={getFormattedUrl(merchant?.business?.websites?.[0]?.value ?? '')}
            isSecretLost={isSecretLost && apiKeys.length > 0}
            isLoading={generation.isUnderWay}
            onGenerate={generation.start}
          />
        );
      case 'REGENERATE_API':
        return <ApiKeyRegenerate apiKeys={apiKeys} />;
      // Reached when `step` is undefined. Loading goes before failure, so a retry that is under
      // way shows the spinner if there are no keys yet.
      default:
        return (
          <View flex={1} justifyContent="center">
            {isLoading ? <Spinner /> : <LoadingError onRetry={reload} />}
          </View>
        );
    }
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={t('paymentGateway.apiKeysScreenTitle')}
        testID={testId('verify-website-and-app-header')}
        onBack={handleBack}
        backTestID={testId('back-button')}
      />
      {renderStep()}
      <VerificationSuccessModal visible={isAdded} onClose={closeAdded} />
      <QuestionDialog
        visible={isExitAsked}
        question={t('paymentGateway.exitWarningModalHeading')}
        explanation={t('paymentGateway.exitWarningModalContent')}
        mainAnswer={{
          label: t('paymentGateway.exitWarningModalPrimaryButtonText'),
          onClick: () => closeExitQuestion('Continue'),
          testID: testId('whatsapp-exit-modal-continue-btn'),
        }}
        otherAnswer={{
          label: t('paymentGateway.exitWarningModalTertiaryButtonText'),
          onClick: exit,
          testID: testId('whatsapp-exit-modal-exit-button'),
        }}
      />
    </SafeAreaView>
  );
}
