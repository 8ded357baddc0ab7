/*
 * Describes each proof that the merchant can upload, with its file kinds and its texts. The kinds
 * come from the route params of the uploading screen, so one added there doesn't compile until it
 * has an entry here. The picking screen turns the entries into segments in the order in which they
 * are written, and the uploading screen finds its titles by the same key.
 */
import type { TextKey } from '#/i18n/TextKey';
import type { FileKind } from '#/platform/files/filePicker';
import type { RouteParams } from '#/routes/RouteParams';
import { testId } from '#/shared/theme/testIds';

export type BankProofKind = RouteParams['BankAccountDocumentUploading']['document'];

type BankProof = {
  kinds: readonly FileKind[];
  label: TextKey;
  /**
   * Shown as it stands, whereas `label` is a key that gets translated.
   */
  labelNote?: string;
  testID: string;
  info: TextKey;
  /** Names the PAN holder, whose account it has to be. */
  highlightedInfo: TextKey;
  /**
   * Follows the highlighted sentence. Without it the paragraph ends there.
   */
  furtherInfo?: TextKey;
  helpText: TextKey;
  uploadingTitle: TextKey;
  uploadingFooterTitle: TextKey;
};

/** What shows people at the company that an account is the merchant's. */
export const BANK_PROOFS: Record<BankProofKind, BankProof> = {
  CANCELLED_CHEQUE_VIDEO: {
    kinds: ['video'],
    label: 'bankAccountUpdate.documentUploadOption1',
    labelNote: '(Recommended)',
    testID: testId('cancelled_cheque_option'),
    info: 'bankAccountUpdate.cancelledChequeInfo',
    highlightedInfo: 'bankAccountUpdate.cancelledChequeHighlightedInfo',
    helpText: 'bankAccountUpdate.documentUploadOption1HelpText',
    uploadingTitle: 'bankAccountUpdate.cancelledChequeVideoUploadingTitle',
    uploadingFooterTitle: 'bankAccountUpdate.cancelledChequeVideoUploadingFooterTitle',
  },
  BANK_VERIFICATION_LETTER: {
    kinds: ['image', 'pdf'],
    label: 'bankAccountUpdate.documentUploadOption2',
    testID: testId('bank_verification_letter'),
    info: 'bankAccountUpdate.bankVerificationLetterInfo1',
    highlightedInfo: 'bankAccountUpdate.bankVerificationLetterHighlightedInfo',
    furtherInfo: 'bankAccountUpdate.bankVerificationLetterInfo2',
    helpText: 'bankAccountUpdate.documentUploadOption2HelpText',
    uploadingTitle: 'bankAccountUpdate.bankVerificationLetterUploadingTitle',
    uploadingFooterTitle: 'bankAccountUpdate.bankVerificationLetterUploadingFooterTitle',
  },
};
