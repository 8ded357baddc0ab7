import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import { BankAccountUpdate } from '#/features/accountUpdates/bankAccount/BankAccountUpdate';
import { BankAccountUpdateError } from '#/features/accountUpdates/bankAccount/BankAccountUpdateError';
import { BankAccountUpdateNeedsClarification } from '#/features/accountUpdates/bankAccount/BankAccountUpdateNeedsClarification';
import { BankAccountUpdateVerification } from '#/features/accountUpdates/bankAccount/BankAccountUpdateVerification';
import { GstinUpdateNeedsClarification } from '#/features/accountUpdates/gstin/GstinUpdateNeedsClarification';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'accountUpdates'> = {
  BankAccountDocumentUpload: NotBuiltYet,
  BankAccountDocumentUploading: NotBuiltYet,
  BankAccountUpdate,
  BankAccountUpdateError,
  BankAccountUpdateNeedsClarification,
  BankAccountUpdateV2: NotBuiltYet,
  BankAccountUpdateVerification,
  BankAccountUpdateVerificationV2: NotBuiltYet,
  EmailUpdate: NotBuiltYet,
  GstinUpdate: NotBuiltYet,
  GstinUpdateNeedsClarification,
};
