/*
 * Shows the merchant's bank account in a card, with one notice above it and a badge for whether
 * settlements flow. useSettlementAccount gathers the facts, chooseNotice picks the most pressing
 * one, and BankAccountNotice words it. The header and the review sheet stay in place while
 * loading, when a shimmer replaces the notice and the card. Unlike the first version, it gives the
 * header a hint and builds its notices without the shared changeable section.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { ChangeableHeader } from '#/features/account/ChangeableHeader';
import { BankAccount } from '#/features/accountUpdates/bankAccount/BankAccount';
import { BankDetailsReviewBottomsheet } from '#/features/accountUpdates/bankAccount/BankDetailsReviewBottomsheet';
import { useTranslation } from '#/i18n/i18n';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Section } from '#/shared/components/detailsView/Section';
import { Hint } from '#/shared/components/Hint';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
import { testId } from '#/shared/theme/testIds';
import type { BankAccountDetailsProps } from './BankAccountDetailsV1';
import { BankAccountNotice } from './BankAccountNotice';
import { chooseNotice } from './chooseNotice';
import { SettlementsBadge } from './SettlementsBadge';
import { useSettlementAccount } from './useSettlementAccount';

const track = createTracker(AppScreenNames.MY_ACCOUNT);

/**
 * The children aren't wrapped in a Text, because one of them is the settlements badge, which is
 * built from views; callers with plain text bring their own Text. The styles stand at the end of
 * the module and are ready by the time this first renders.
 */
function Fact({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.fact}>
      <Section.ListItem.Title>{title}</Section.ListItem.Title>
      {children}
    </View>
  );
}

/** Where the merchant's money goes, and whether it does. */
export function BankAccountDetailsV2({ bank, onChange }: BankAccountDetailsProps) {
  const { t } = useTranslation();
  // The whole object is kept since the card also reads hasNoAccount, isOnHold and updatedOn from
  // it. While the bank record hasn't loaded, hasNoAccount is false, so the card shows dashes and
  // doesn't claim that there is no account.
  const account = useSettlementAccount(bank);
  const { accountNumber, activationData, facts, isLoading } = account;
  const { status, review } = facts;
  // Without the merchant's record there is no notice, as nobody can tell what holds the money
  // back. With a record, a missing activation counts as unfinished, because undefined isn't
  // 'ACTIVATED'. For an activated merchant whose funds are on hold during a review, the result is
  // 'fundHold' and the review goes unmentioned.
  const notice =
    activationData && chooseNotice(activationData.activation?.status !== 'ACTIVATED', facts);

  // The version sets these clicks apart from those of the first version, which are tracked under
  // another name.
  const handleChange = () => {
    track('Change Bank Account', 'Clicked', { bankAccountStatus: status, version: 'v2' });
    onChange?.();
  };

  // The header gets undefined instead of a handler where the account can't be changed. In the
  // card, two facts share a wrapping row if it is at least 256 wide plus the gap, twice the basis
  // of 128; otherwise the second moves below.
  return (
    <View>
      <ChangeableHeader
        title={t('account.bankAccountDetailsHeader')}
        status={status}
        isLoading={isLoading}
        onChange={onChange && handleChange}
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
              // The key makes each notice report once that it was shown.
              key={notice}
              notice={notice}
              accountNumber={accountNumber}
              review={review}
              milestone={activationData.activation?.milestone}
            />
          )}
          <Card padding={2.5} gap={2}>
            {account.hasNoAccount ? (
              <Text align="center">{t('bankAccountUpdateV2.noBankAccount')}</Text>
            ) : (
              <>
                <View flexDirection="row" alignItems="center" gap={1.5}>
                  <BankAccount />
                  <Fact title={t('bankAccountUpdateV2.beneficiaryName')}>
                    <Text>{bank?.accountName?.value || '-'}</Text>
                  </Fact>
                </View>
                <View flexDirection="row" flexWrap="wrap" gap={2}>
                  <Fact title={t('bankAccountUpdateV2.bankAccountNumber')}>
                    <Text>{accountNumber || '-'}</Text>
                  </Fact>
                  <Fact title={t('bankAccountUpdateV2.ifsc')}>
                    <Text>{bank?.ifsc?.value || '-'}</Text>
                  </Fact>
                </View>
                <View flexDirection="row" flexWrap="wrap" gap={2}>
                  <Fact title={t('bankAccountUpdateV2.updatedOn')}>
                    <Text>{account.updatedOn}</Text>
                  </Fact>
                  <Fact title={t('bankAccountUpdateV2.settlements')}>
                    <SettlementsBadge isOnHold={account.isOnHold} />
                  </Fact>
                </View>
              </>
            )}
          </Card>
        </View>
      )}
      <BankDetailsReviewBottomsheet {...account.reviewSheet} />
    </View>
  );
}

/** Two facts share a row if it has room for a whole account number beside the other. */
const styles = StyleSheet.create({ fact: { flexGrow: 1, flexShrink: 1, flexBasis: 128 } });
