import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import { BankAccountUpdateError } from '#/features/accountUpdates/bankAccount/BankAccountUpdateError';
import { GstinUpdateNeedsClarification } from '#/features/accountUpdates/gstin/GstinUpdateNeedsClarification';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'accountUpdates'> = {
  BankAccountDocumentUpload: NotBuiltYet,
  BankAccountDocumentUploading: NotBuiltYet,
  BankAccountUpdate: NotBuiltYet,
  BankAccountUpdateError,
  BankAccountUpdateNeedsClarification: NotBuiltYet,
  BankAccountUpdateV2: NotBuiltYet,
  BankAccountUpdateVerification: NotBuiltYet,
  BankAccountUpdateVerificationV2: NotBuiltYet,
  EmailUpdate: NotBuiltYet,
  GstinUpdate: NotBuiltYet,
  GstinUpdateNeedsClarification,
};
