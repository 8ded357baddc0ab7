import type { ApolloCache } from '@apollo/client/cache';
import { graphql, type ResultOf } from '#/graphql/graphql';
import type { SuccessOf } from '#/shared/requests/sendRequest';
import type { UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION } from './documents';

const BANK_ACCOUNT = graphql(`
  fragment BankAccount on Merchant {
    __typename
    bank {
      __typename
      accountNumber {
        __typename
        value
      }
      ifsc {
        __typename
        value
      }
      accountName {
        __typename
        value
      }
    }
  }
`);

type Answer = SuccessOf<ResultOf<typeof UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION>>;

/** What the server has made of a new account. */
export type BankAccountChange = Pick<
  Answer,
  'isSyncFlow' | 'isWorkFlowCreated' | 'bankAccountDetails'
>;

type BankAccount = { accountNumber: string; ifscCode: string; beneficiaryName: string };

/** Whether the server has named the account that is on file from now on. */
export function isWholeAccount(
  details: BankAccountChange['bankAccountDetails'],
): details is BankAccount {
  return Boolean(details?.accountNumber && details.ifscCode && details.beneficiaryName);
}

/** Every screen shows the new account at once. What else is known of the merchant's bank stays. */
export function updateBankAccountCache(
  cache: ApolloCache,
  merchantId: string | undefined,
  { accountNumber, ifscCode, beneficiaryName }: BankAccount,
) {
  const toField = (value: string) => ({ __typename: 'MerchantStringField' as const, value });
  cache.writeFragment({
    id: cache.identify({ __typename: 'Merchant', id: merchantId }),
    fragment: BANK_ACCOUNT,
    data: {
      __typename: 'Merchant',
      bank: {
        __typename: 'MerchantBank',
        accountNumber: toField(accountNumber),
        ifsc: toField(ifscCode),
        accountName: toField(beneficiaryName),
      },
    },
  });
}
