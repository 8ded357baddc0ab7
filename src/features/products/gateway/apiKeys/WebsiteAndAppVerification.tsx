import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { testId } from '#/shared/theme/testIds';
import { ApiKeyGenerate } from './ApiKeyGenerate';
import { ApiKeyRegenerate } from './ApiKeyRegenerate';
import { trackOnApiKeys } from './apiKeyEvents';
import { useApiKeyGenerator } from './useApiKeyGenerator';
import { VerificationSuccessModal } from './VerificationSuccessModal';
import { WebsiteForm } from './WebsiteForm';
import { getFormattedUrl } from './websiteUrl';

const EXIT_POP_UP = { popUpLabel: 'Are you sure you want to exit?' };
const ADDED_POP_UP = { popUpLabel: 'Online Store Added' };

/** Leads from the merchant's website to an API key, and then lists the keys. */
export function WebsiteAndAppVerification() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { params } = useAppRoute<'WebsiteAndAppVerification'>();
  const { trackModalViewed, trackModalClicked, trackModalClosed } = useModalEvents(
    AppScreenNames.API_KEYS,
  );
  const [step, setStep] = useState(params.navigationType);
  const [apiKeys, setApiKeys] = useState(params.apiKeys);
  const [websiteUrl, setWebsiteUrl] = useState(params.currentWebsiteUrl ?? '');
  const [isAdded, setIsAdded] = useState(false);
  const [isExitAsked, setIsExitAsked] = useState(false);
  const generator = useApiKeyGenerator({
    onWebsiteAdded: (addedUrl) => {
      setWebsiteUrl(addedUrl);
      setStep('GENERATE_API');
      setIsAdded(true);
      trackModalViewed(ADDED_POP_UP);
    },
    onKeysListed: (listedKeys) => {
      setStep('REGENERATE_API');
      if (listedKeys.length > 0) setApiKeys(listedKeys);
    },
  });

  const handleBack = () => {
    trackOnApiKeys('Back', 'Clicked');
    if (step !== 'VERIFY_WEBSITE_AND_APP') {
      goBack();
      return;
    }
    trackModalViewed(EXIT_POP_UP);
    setIsExitAsked(true);
  };

  const closeExitQuestion = (ctaLabel: string) => {
    trackModalClicked({ ...EXIT_POP_UP, ctaLabel });
    trackModalClosed(EXIT_POP_UP);
    setIsExitAsked(false);
  };

  const exit = () => {
    closeExitQuestion('Exit');
    goBack();
  };

  const closeAdded = () => {
    trackModalClicked({ ...ADDED_POP_UP, ctaLabel: 'Got it' });
    trackModalClosed(ADDED_POP_UP);
    setIsAdded(false);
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
      {step === 'VERIFY_WEBSITE_AND_APP' && (
        <WebsiteForm
          websiteUrl={websiteUrl}
          onChange={setWebsiteUrl}
          isSending={generator.verifyWebsiteLoading}
          onSend={generator.verifyWebsite}
        />
      )}
      {step === 'GENERATE_API' && (
        <ApiKeyGenerate
          websiteUrl={getFormattedUrl(websiteUrl)}
          isLoading={generator.generateApiKeyLoading}
          onGenerate={generator.generateApiKey}
        />
      )}
      {step === 'REGENERATE_API' && <ApiKeyRegenerate apiKeys={apiKeys} />}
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
