/*
 * Takes a new GSTIN with its certificate, sends both in one mutation and tells the merchant
 * whether the number holds at once or is looked at first. The form has no rules of its own; the
 * press on the button checks both fields and marks what is missing. When the request ends, the
 * cache and analytics are brought up to date, then a sheet opens on this page. Closing that sheet
 * leads back. If no answer arrives, the record is compared with the number that was on file when
 * the page opened.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { object } from 'yup';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { reloadAfterRequest } from '#/features/accountUpdates/reloadAfterRequest';
import { useChangeFailure } from '#/features/auth/stepUp/useChangeFailure';
import type { UploadFile } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { Info } from '#/quarl/icons/Info';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { InfoBanner } from '#/shared/components/banners/InfoBanner';
import { Header } from '#/shared/components/headers/Header';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { DocumentUploadBottomSheetProvider } from '#/shared/files/DocumentUploadBottomSheet';
import { FileField } from '#/shared/forms/FileField';
import { FormPage } from '#/shared/forms/FormPage';
import { FormSection } from '#/shared/forms/FormSection';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { MERCHANT_GSTIN_UPDATE_MUTATION } from './documents';
import { findGstinChange } from './findGstinChange';
import { GstinUpdateSuccessBottomSheet } from './GstinUpdateSuccessBottomSheet';
import { isValidGstin } from './isValidGstin';
import { updateGstinInCache } from './updateGstinInCache';
import { useGstinUpdate } from './useGstinUpdate';

/**
 * The certificate stays null until a file is chosen, and the file itself travels with the
 * mutation, without an upload beforehand.
 */
type GstinForm = { gstin: string; certificate: UploadFile | null };

/** Whether a new GSTIN holds at once, and how the server writes it. */
type GstinChange = { isSync: boolean; newGstin?: string | null };

const EMPTY_FORM: GstinForm = { gstin: '', certificate: null };

const track = createTracker(AppScreenNames.GSTIN_UPDATE);

/** Gives the merchant's business a new GSTIN, if its certificate bears that out. */
export function GstinUpdate() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { show } = useSnackbar();
  const showFailure = useChangeFailure();
  const client = useApolloClient();
  const { merchantId, gstin: currentGstin, gstinStatus, gstinStatusLoading } = useGstinUpdate();
  // Keeps the number from the first render. The current one changes once the cache is updated, and
  // findGstinChange needs the former one to tell a new number from one that was there already.
  const [formerGstin] = useState(currentGstin);
  // Chooses the sheet's text, so it counts only once the news is open.
  const [isSyncFlow, setIsSyncFlow] = useState(false);
  const [isNewsOpen, setIsNewsOpen] = useState(false);
  const form = useForm({ initialValues: EMPTY_FORM, rules: object() });
  const { gstin, certificate } = form.values;

  const { send, isSending } = useRequest(MERCHANT_GSTIN_UPDATE_MUTATION, {
    subject: () => t('gstinUpdate.request'),
    // The type of the response says which way the request went: the sync type means that the
    // number holds already. The number is optional, since a response may come without gstinUpdate.
    pick: ({ __typename, gstinUpdate }): GstinChange => ({
      isSync: __typename === 'MerchantGstinUpdateInSyncFlowResponse',
      newGstin: gstinUpdate?.gstin,
    }),
    // Looks for the change on record when the answer was lost. Entering the former number again
    // leaves this open, because the record would look the same either way.
    find: (change) => findGstinChange(client, { ...change, former: formerGstin }),
    // Has to take effect even after the merchant has left, so that the account screen shows the
    // new number. What concerns only this page is left to onSuccess.
    onEnd: (outcome) => {
      reloadAfterRequest(client, outcome);
      if (outcome.end === 'DONE') {
        const { isSync, newGstin } = outcome.result;
        const flow = isSync ? 'sync' : 'async';
        track('GSTIN Update Submit', 'Result', { status: 'success', flow });
        // Only a number that holds at once is written to the cache. One under review must leave
        // the old number showing, and without a number from the server there is nothing to write.
        if (isSync && newGstin) updateGstinInCache(client.cache, merchantId, newGstin);
      } else {
        const { message } = outcome;
        track('GSTIN Update Submit', 'Result', { status: 'failure', errorMessage: message });
      }
    },
    // Stays on the page, because the sheet is part of it and would vanish with it.
    onSuccess: ({ isSync }) => {
      setIsSyncFlow(isSync);
      setIsNewsOpen(true);
    },
    // Goes through useChangeFailure, as a failure may call for a new second factor. The form keeps
    // its values meanwhile, so the merchant can send them again.
    onFailure: (failure) => showFailure(failure, failure.message),
  });

  // Runs both checks before it gives up, so a number of 14 characters without a certificate brings
  // up both complaints at once. Nothing is logged as a request or sent until both pass.
  const handleUpdateGstinClick = () => {
    const isValid = isValidGstin(gstin);
    if (!isValid) {
      track('GSTIN Input Error Screen', 'Viewed');
      form.refuseField('gstin', t('gstinUpdate.gstinLength'));
    }
    if (!certificate) {
      show({ variant: 'warning', icon: Info, title: t('gstinUpdate.noCertificateError') });
    }
    // Leaving here also tells TypeScript that the certificate isn't null in the call below.
    if (!isValid || !certificate) return;
    track('GSTIN Update Submit', 'Request');
    send({ gstin, gstinCertificate: certificate });
  };

  // Runs however the sheet is closed, since the request is done and the form has nothing left to
  // do.
  const handleSuccessBottomSheetClose = () => {
    setIsNewsOpen(false);
    goBack();
  };

  // The button is enabled as soon as either field has a value, so that a press on a half-filled
  // form can say what is missing. The placeholder shows only while no status is known; a later
  // reload keeps the fields in place, along with what was typed.
  return (
    <DocumentUploadBottomSheetProvider>
      <FormPage
        form={form}
        isSending={isSending}
        header={
          <Header
            title={t('gstinUpdate.header')}
            onBack={goBack}
            backTestID={testId('gstin-update-back-button')}
          />
        }
        footer={
          <Button
            size="large"
            block
            disabled={isSending || !(gstin || certificate)}
            onClick={handleUpdateGstinClick}
          >
            {isSending ? t('accountUpdate.saving') : t('gstinUpdate.submitCTA')}
          </Button>
        }
      >
        <FormSection title={t('gstinUpdate.cardHeading')}>
          {gstinStatusLoading && !gstinStatus ? (
            <Shimmer height={216} style={{ width: '100%' }} />
          ) : (
            <>
              <InfoBanner message={t('gstinUpdate.bannerDescription')} />
              <TextField
                name="gstin"
                label={t('gstinUpdate.gstInputPlaceholder')}
                autoCapitalize="none"
                edit={removeSeparators}
                returnKeyType="done"
                onFocus={() => track('GSTIN Number', 'Focused')}
                onBlur={() => track('GSTIN Number', 'Entered')}
                testID={testId('gstin-update-text-input')}
              />
              <FileField
                name="certificate"
                title={t('gstinUpdate.documentUploadCTALabel')}
                helpText={t('gstinUpdate.documentUploadFileFormatDescription')}
                disabled={isSending}
              />
            </>
          )}
          <Text size="xsmall" color="shade.960">
            {t('gstinUpdate.gstNote')}
          </Text>
        </FormSection>
      </FormPage>
      <GstinUpdateSuccessBottomSheet
        visible={isNewsOpen}
        isSyncFlow={isSyncFlow}
        onClose={handleSuccessBottomSheetClose}
      />
    </DocumentUploadBottomSheetProvider>
  );
}
