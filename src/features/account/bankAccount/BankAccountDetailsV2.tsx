import { useQuery } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getBankAccountDisplayDateFormat } from '#/core/formats/dates';
import { useUserRole } from '#/core/gates/useUserRole';
import { ChangeableHeader } from '#/features/account/ChangeableHeader';
import { BankAccount } from '#/features/accountUpdates/bankAccount/BankAccount';
import { BankDetailsReviewBottomsheet } from '#/features/accountUpdates/bankAccount/BankDetailsReviewBottomsheet';
import { useBankAccountUpdateV2 } from '#/features/accountUpdates/bankAccount/useBankAccountUpdateV2';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import { Badge } from '#/quarl/old/Badge';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CardShimmer } from '#/shared/components/CardShimmer';
import { Hint } from '#/shared/components/Hint';
import { Section } from '#/shared/components/Section';
import { testId } from '#/shared/theme/testIds';
import type { BankAccountDetailsProps } from './BankAccountDetailsV1';
import { BankAccountNotice } from './BankAccountNotice';
import { chooseNotice } from './chooseNotice';
import { useAccountOnFile } from './useAccountOnFile';
import { useReviewSheet } from './useReviewSheet';

function Fact({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View flex={1}>
      <Section.ListItem.Title>{title}</Section.ListItem.Title>
      {children}
    </View>
  );
}

/** Where the merchant's money goes, and whether it does. */
export function BankAccountDetailsV2({ bank, onChange }: BankAccountDetailsProps) {
  const { t } = useTranslation();
  const { role } = useUserRole();
  const update = useBankAccountUpdateV2();
  const { activationData, bankAccountStatus } = update;
  const reviewSheet = useReviewSheet(update.refetchMerchantBankAccountStatus);
  const { data: cycle } = useQuery(SETTLEMENT_CYCLE_QUERY, {
    skip: !role || role === 'SELLER_APP',
  });

  const accountNumber = bank?.accountNumber?.value;
  const activationStatus = activationData?.activation?.status;
  const isFundsOnHold = activationData?.isFundsOnHold;
  const isCycleOnHold = cycle?.settlementCycle?.isOnHold;
  const accountOnFile = useAccountOnFile({
    isPaidTo:
      Boolean(accountNumber) &&
      (activationStatus === 'ACTIVATED' || activationStatus === 'ACTIVATED_MCC_PENDING'),
  });
  const updatedOn =
    accountOnFile?.updatedAt && getBankAccountDisplayDateFormat(accountOnFile.updatedAt);
  const isLoading = update.bankAccountStatusLoading || update.isFetchingBankAccount;
  const isOnHold = isFundsOnHold || isCycleOnHold;
  const notice =
    activationData &&
    chooseNotice({
      activationStatus,
      isFundsOnHold,
      isCycleOnHold,
      status: bankAccountStatus,
      requestedAt: update.workflowCreatedAt,
      rejectedAt: update.workflowRejectedAt,
      requestedAccountId: update.bankAccountId,
      accountOnFile,
    });

  const handleChange = () => {
    AnalyticsTracker.track({
      objectName: 'Change Bank Account',
      actionName: 'Clicked',
      screen: AppScreenNames.MY_ACCOUNT,
      properties: { bankAccountStatus, version: 'v2' },
    });
    onChange();
  };

  return (
    <View>
      <ChangeableHeader
        title={t('account.bankAccountDetailsHeader')}
        status={bankAccountStatus}
        isLoading={isLoading}
        onChange={handleChange}
        changeTestID={testId('bank-account-details-change-button')}
      >
        <Hint
          about={t('account.bankAccountDetailsHeader')}
          message={t('bankAccountUpdateV2.bankAccountTooltip')}
          testID={testId('bank-details-tooltip')}
        />
      </ChangeableHeader>
      {isLoading ? (
        <CardShimmer height={150} style={{ width: '100%' }} />
      ) : (
        <View gap={1}>
          {notice && (
            <BankAccountNotice
              // Each notice counts as shown once.
              key={notice}
              notice={notice}
              accountNumber={accountNumber}
              requestedAt={update.workflowCreatedAt}
              isL1Completed={activationData.activation?.milestone === 'L1_COMPLETED'}
            />
          )}
          <Card padding={2.5} gap={2}>
            {accountNumber ? (
              <>
                <View flexDirection="row" alignItems="center" gap={1.5}>
                  <BankAccount />
                  <Fact title={t('bankAccountUpdateV2.beneficiaryName')}>
                    <Text>{bank.accountName?.value || '-'}</Text>
                  </Fact>
                </View>
                <View flexDirection="row" gap={2}>
                  <Fact title={t('bankAccountUpdateV2.bankAccountNumber')}>
                    <Text>{accountNumber}</Text>
                  </Fact>
                  <Fact title={t('bankAccountUpdateV2.ifsc')}>
                    <Text>{bank.ifsc?.value || '-'}</Text>
                  </Fact>
                </View>
                <View flexDirection="row" gap={2}>
                  <Fact title={t('bankAccountUpdateV2.updatedOn')}>
                    <Text>{updatedOn || '-'}</Text>
                  </Fact>
                  <Fact title={t('bankAccountUpdateV2.settlements')}>
                    <View flexDirection="row" alignItems="center">
                      <Badge variant={isOnHold ? 'negative' : 'positive'}>
                        {t(
                          isOnHold
                            ? 'bankAccountUpdateV2.settlementsOnHold'
                            : 'bankAccountUpdateV2.settlementsActive',
                        )}
                      </Badge>
                      <Hint
                        about={t('bankAccountUpdateV2.settlements')}
                        message={t('bankAccountUpdateV2.settlementBadgeTooltip')}
                      />
                    </View>
                  </Fact>
                </View>
              </>
            ) : (
              <Text align="center">{t('bankAccountUpdateV2.noBankAccount')}</Text>
            )}
          </Card>
        </View>
      )}
      <BankDetailsReviewBottomsheet {...reviewSheet} />
    </View>
  );
}
