/*
 * Gathers the screens that change a merchant's bank account, GSTIN or login e-mail. They travel
 * inside `laterScreens`, where `importArea` picks this group by its name, so a failed download
 * affects the other later areas as well.
 */
import { BankAccountUpdate } from '#/features/accountUpdates/bankAccount/BankAccountUpdate';
import { BankAccountUpdateError } from '#/features/accountUpdates/bankAccount/BankAccountUpdateError';
import { BankAccountUpdateNeedsClarification } from '#/features/accountUpdates/bankAccount/BankAccountUpdateNeedsClarification';
import { BankAccountUpdateVerification } from '#/features/accountUpdates/bankAccount/BankAccountUpdateVerification';
import { BankAccountUpdateV2 } from '#/features/accountUpdates/bankAccount/pennyTest/BankAccountUpdateV2';
import { BankAccountUpdateVerificationV2 } from '#/features/accountUpdates/bankAccount/pennyTest/BankAccountUpdateVerificationV2';
import { BankAccountDocumentUpload } from '#/features/accountUpdates/bankAccount/proof/BankAccountDocumentUpload';
import { BankAccountDocumentUploading } from '#/features/accountUpdates/bankAccount/proof/BankAccountDocumentUploading';
import { GstinUpdate } from '#/features/accountUpdates/gstin/GstinUpdate';
import { GstinUpdateNeedsClarification } from '#/features/accountUpdates/gstin/GstinUpdateNeedsClarification';
import { EmailUpdate } from '#/features/accountUpdates/loginEmail/EmailUpdate';
import type { ScreensOf } from './ScreensOf';

/**
 * The plain and the V2 screens both have to be here, as a remote switch chooses between them only
 * at run time. A route added to this group in the route table fails the type check until its
 * screen is listed.
 */
export const screens: ScreensOf<'accountUpdates'> = {
  BankAccountDocumentUpload,
  BankAccountDocumentUploading,
  BankAccountUpdate,
  BankAccountUpdateError,
  BankAccountUpdateNeedsClarification,
  BankAccountUpdateV2,
  BankAccountUpdateVerification,
  BankAccountUpdateVerificationV2,
  EmailUpdate,
  GstinUpdate,
  GstinUpdateNeedsClarification,
};
