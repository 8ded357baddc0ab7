/*
 * Lets the merchant choose a kind of proof, pick a file for it and go on to the screen that sends
 * it. The chosen kind selects an entry of `BANK_PROOFS`, which supplies the texts and the file
 * kinds for the picker. A tap on the upload field opens the sheet of sources, the chosen source
 * starts the picker, and the picked document lands in `file`. The upload itself happens on the
 * next screen, which gets the kind, the name and the uri as route params.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { BankAccountHeader } from '#/features/accountUpdates/bankAccount/BankAccountHeader';
import {
  createPennyTestTracker,
  FORM_PROPERTIES,
} from '#/features/accountUpdates/bankAccount/pennyTest/pennyTestEvents';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { buildConfig } from '#/platform/buildConfig';
import type { FileSource } from '#/platform/files/filePicker';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { SegmentControl } from '#/shared/components/tabs/SegmentControl';
import { DocumentSourceSheet } from '#/shared/files/DocumentSourceSheet';
import { FileUpload } from '#/shared/files/FileUpload';
import { type PickedDocument, useDocumentPicker } from '#/shared/files/useDocumentPicker';
import { testId } from '#/shared/theme/testIds';
import { BankAccountInfoBanner } from './BankAccountInfoBanner';
import { BANK_PROOFS, type BankProofKind } from './bankProofs';

/**
 * One limit for both kinds of proof, whichever segment is chosen.
 */
const LARGEST_MEGABYTES = 50;

const GUIDELINES: TextKey[] = [
  'bankAccountUpdate.documentUploadGuideline1',
  'bankAccountUpdate.documentUploadGuideline2',
  'bankAccountUpdate.documentUploadGuideline3',
];

const SCREEN = AppScreenNames.BANK_ACCOUNT_UPDATE_DOCUMENT_UPLOAD;
const track = createPennyTestTracker(SCREEN);

/** Takes the proof of an account that a rupee could not prove. */
export function BankAccountDocumentUpload() {
  const { t } = useTranslation();
  const { goBack, navigate } = useAppNavigation();
  const { maskedPan } = useAppRoute<'BankAccountDocumentUpload'>().params;
  const showFailure = useFailureSnackbar();
  // Has to agree with the `defaultValue` of the segment control below. The control isn't given
  // this state, so a different start value here would show the texts of one proof under the
  // segment of the other.
  const [proofKind, setProofKind] = useState<BankProofKind>('CANCELLED_CHEQUE_VIDEO');
  const [file, setFile] = useState<PickedDocument>();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const proof = BANK_PROOFS[proofKind];
  const { pickDocument, forgetPicker } = useDocumentPicker({
    kinds: proof.kinds,
    largestMegabytes: LARGEST_MEGABYTES,
  });

  // A file picked for one proof may be of a kind that the other doesn't take: a video is no use
  // once a letter is chosen, which has to be an image or a PDF. So a change of proof also drops
  // the file.
  const handleDocumentChange = (kind: string) => {
    // The cast holds because the options below take their values from the keys of `BANK_PROOFS`.
    setProofKind(kind as BankProofKind);
    setFile(undefined);
  };

  const closeSheet = () => setIsSheetOpen(false);

  // The sheet stays open while a pick is under way, and the outcome decides what becomes of it. A
  // picked file closes it whatever the source. An error or a cancel closes it too, unless the
  // source was `files`.
  const handleSourceChoice = (source: FileSource) => {
    // After a wrong file the browser for files stays at hand, since the right one may lie beside
    // it.
    const endAttempt = () => {
      if (source !== 'files') closeSheet();
    };
    pickDocument(source, {
      onFileSelect(picked) {
        closeSheet();
        setFile(picked);
      },
      // The sheet is dealt with first, then the picker's own message is shown. A file picked
      // earlier stays in `file`, as it does after a cancel.
      onError({ message }) {
        endAttempt();
        showFailure(message);
      },
      onCancel: endAttempt,
    });
  };

  // The sheet can be dismissed while a pick is still under way, because `handleSourceChoice`
  // leaves it open until there is an outcome. The picker therefore has to be told as well.
  const handleBackdropClick = () => {
    forgetPicker();
    closeSheet();
  };

  const handleSampleVideoClick = () => {
    // The tracker adds the version to each event by itself, so what `FORM_PROPERTIES` contributes
    // here is the tab.
    track('Sample Video CTA', 'Clicked', FORM_PROPERTIES);
    navigate(RouteNames.WEBVIEW, {
      url: buildConfig.CANCELLED_CHEQUE_VIDEO_URL,
      title: t('bankAccountUpdate.videoOfCancelledCheque'),
      from: SCREEN,
    });
  };

  const handleDocumentUpload = () => {
    // The button is disabled without a file, but the compiler can't know that, and `file` is read
    // below.
    if (!file) return;
    track('Click to Upload', 'Clicked', { proofType: proofKind });
    navigate(RouteNames.BANK_ACCOUNT_DOCUMENT_UPLOADING, {
      document: proofKind,
      documentName: file.name,
      documentUri: file.uri,
    });
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <BankAccountHeader
        title={t('bankAccountUpdate.documentUploadBackButtonTitle')}
        onBack={goBack}
      />
      <BankAccountInfoBanner maskedPan={maskedPan} />
      <ScrollView>
        <View padding={3} gap={2}>
          <View gap={0.5}>
            <Text size="xlarge" weight="bold" accessibilityRole="header">
              {t('bankAccountUpdate.documentUploadTitle')}
            </Text>
            <Text size="small" color="shade.960">
              {t('bankAccountUpdate.documentUploadSubtitle')}
            </Text>
          </View>
          <SegmentControl
            variant="filled"
            defaultValue="CANCELLED_CHEQUE_VIDEO"
            onChange={handleDocumentChange}
          >
            {Object.entries(BANK_PROOFS).map(([kind, { label, labelNote, testID }]) => (
              <SegmentControl.Option key={kind} value={kind} subText={labelNote} testID={testID}>
                {t(label)}
              </SegmentControl.Option>
            ))}
          </SegmentControl>
          <Text color="shade.970">
            {`${t(proof.info)} `}
            <Text weight="bold" color="shade.970">
              {constructTranslatedSentence(t(proof.highlightedInfo), [maskedPan])}
            </Text>
            {proof.furtherInfo && t(proof.furtherInfo)}
          </Text>
          <View gap={0.5}>
            <Text color="shade.970">{t('bankAccountUpdate.documentUploadGuidelinesTitle')}</Text>
            {GUIDELINES.map((guideline) => (
              <Text key={guideline} color="shade.970">{`•  ${t(guideline)}`}</Text>
            ))}
          </View>
          {proofKind === 'CANCELLED_CHEQUE_VIDEO' && (
            <View alignItems="flex-start">
              <Button
                variant="secondary"
                size="small"
                onClick={handleSampleVideoClick}
                testID={testId('watch-sample-video-button')}
              >
                {t('bankAccountUpdate.documentUploadWatchSampleVideo')}
              </Button>
            </View>
          )}
          <FileUpload
            title={t('activation.uploadFile')}
            helpText={t(proof.helpText)}
            fileName={file?.name}
            onClick={() => setIsSheetOpen(true)}
            onFileRemoved={() => setFile(undefined)}
          />
        </View>
      </ScrollView>
      <ScreenFooter>
        <Button
          size="large"
          block
          disabled={!file?.name || !file.uri || !file.type}
          onClick={handleDocumentUpload}
        >
          {t('bankAccountUpdate.documentUploadSubmitButtonTileV2')}
        </Button>
      </ScreenFooter>
      <DocumentSourceSheet
        visible={isSheetOpen}
        onChoose={handleSourceChoice}
        onBackdropClick={handleBackdropClick}
      />
    </SafeAreaView>
  );
}
