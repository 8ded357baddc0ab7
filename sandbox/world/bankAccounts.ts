import type { SchemaType } from '../schemaTypes';
import type { MerchantRecord } from './records';

const ACCOUNT_NUMBER = /^\d{9,18}$/;

type Refusal = {
  errorCode: SchemaType<'MerchantBankVerificationErrorCodeEnum'>;
  message: string;
};

const INVALID_ACCOUNT: Refusal = {
  errorCode: 'INVALID_ACCOUNT',
  message: 'KC27: Invalid account',
};
/** Account numbers with these last four digits are refused for these reasons. */
const REFUSALS: Record<string, Refusal> = {
  '0003': {
    errorCode: 'INVALID_BENEFICIARY_NUMBER_OR_IFSC',
    message: 'KC03: Invalid beneficiary account number',
  },
  '0005': {
    errorCode: 'ACCOUNT_BLOCKED_OR_FROZEN',
    message: 'KC05: The account is blocked or frozen',
  },
  '0006': { errorCode: 'NRE_ACCOUNT', message: 'KC06: This is an NRE account' },
  '0007': { errorCode: 'ACCOUNT_CLOSED', message: 'KC07: The account is closed' },
  '0027': INVALID_ACCOUNT,
  '0040': { errorCode: 'INVALID_BENEFICIARY_IFSC_CODE_OR_NBIN', message: 'KC40: Invalid NBIN' },
};
/**
 * Accounts with these last four digits belong to somebody else, or to somebody with nearly the
 * merchant's name.
 */
const OTHER_HOLDER = '0009';
const SIMILAR_HOLDER = '0070';

export function findRefusal(accountNumber: string) {
  return ACCOUNT_NUMBER.test(accountNumber) ? REFUSALS[accountNumber.slice(-4)] : INVALID_ACCOUNT;
}

/** How the verification of an account ends, which its last four digits decide. */
export function askBank(accountNumber: string): Partial<MerchantRecord['bank']> {
  const refusal = findRefusal(accountNumber);
  if (refusal) return { verificationStatus: 'FAILED', verificationErrorCode: refusal.errorCode };
  if (accountNumber.endsWith(OTHER_HOLDER)) {
    return {
      verificationStatus: 'NOT_MATCHED',
      verificationErrorCode: 'NOT_MATCHED',
      fuzzyScore: 20,
    };
  }
  if (accountNumber.endsWith(SIMILAR_HOLDER)) {
    return { verificationStatus: 'PENDING', fuzzyScore: 70 };
  }
  return { verificationStatus: 'VERIFIED', fuzzyScore: 100 };
}

/**
 * Verifies the merchant's account, as the company does by sending a rupee and comparing the
 * holder's name.
 */
export function checkBankAccount({ bank }: MerchantRecord) {
  const accountNumber = bank.accountNumber.value;
  Object.assign(
    bank,
    { verificationStatus: null, verificationErrorCode: null, fuzzyScore: null },
    accountNumber && askBank(accountNumber),
  );
}
