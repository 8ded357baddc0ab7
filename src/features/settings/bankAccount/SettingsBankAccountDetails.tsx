/*
 * Shows the bank account to which settlements go, whether they are on hold, a notice about it and
 * at most one button for the next step. `useSettlementAccount` gathers the facts, from which the
 * notice is chosen first and then the footer, since the footer depends on the notice. The button's
 * action names one of the functions from `useBankAccountSteps`. What is shown is also reported to
 * analytics, again when the facts change.
 */
import { useEffect, useEffectEvent } from 'react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { chooseNotice } from '#/features/account/bankAccount/chooseNotice';
import { SettlementsBadge } from '#/features/account/bankAccount/SettlementsBadge';
import { useSettlementAccount } from '#/features/account/bankAccount/useSettlementAccount';
import type { MerchantDetails } from '#/features/account/MerchantFacts';
import { BankAccount } from '#/features/accountUpdates/bankAccount/BankAccount';
import { BankDetailsReviewBottomsheet } from '#/features/accountUpdates/bankAccount/BankDetailsReviewBottomsheet';
import { useTranslation } from '#/i18n/i18n';
import { blockScreenCapture } from '#/platform/device/screenCapture';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Divider } from '#/shared/components/rows/Divider';
import { ItemContainer } from '#/shared/settingsCards/ItemContainer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { testId } from '#/shared/theme/testIds';
import { BankAccountBanner } from './BankAccountBanner';
import { chooseFooter } from './chooseFooter';
import { listDisplays } from './listDisplays';
import { trackBankAccount } from './trackBankAccount';
import { useBankAccountSteps } from './useBankAccountSteps';

interface BankAccountDetailsProps {
  bank: MerchantDetails['bank'] | undefined;
  /** The bank account is on its way. */
  isLoading: boolean;
  /**
   * Not called here directly but given to `useBankAccountSteps`, which decides when a step leads
   * to it.
   */
  onChange: () => void;
}

/** Where the merchant's money goes, whether it does, and what the merchant can do about it. */
export function SettingsBankAccountDetails({ bank, isLoading, onChange }: BankAccountDetailsProps) {
  const { t } = useTranslation();
  const hasPennyTest = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_BANK_ACCOUNT_UPDATE_V2);
  const mayChange = useFeatureGate('bankAccountUpdate');
  const mayActivate = useFeatureGate('activationForm');
  const account = useSettlementAccount(bank);
  const { accountNumber, hasNoAccount, activationData, facts, rejectionMessage } = account;
  const activation = activationData?.activation;
  const activationStatus = activation?.status;
  const steps = useBankAccountSteps({ activation, onChange });

  // Any milestone but 'L2_COMPLETED' counts, and so does a missing one. A completed milestone
  // still needs KYC when the status is 'NEEDS_CLARIFICATION', but not when it is 'UNDER_REVIEW'.
  const needsKyc =
    activation?.milestone !== 'L2_COMPLETED' || activationStatus === 'NEEDS_CLARIFICATION';
  const isUnderReview = activationStatus === 'UNDER_REVIEW';
  // Undefined means that the activation isn't known yet, which differs from false, so the badge
  // isn't told of a state too early. Once it is known, any one of the three reasons puts the
  // settlements on hold.
  const isOnHold = activationData ? account.isOnHold || needsKyc || isUnderReview : undefined;
  // Until the activation has loaded, `needsKyc` is true for want of a milestone. Choosing a notice
  // then would briefly tell a fully activated merchant to complete the KYC.
  const notice = activationData ? chooseNotice(needsKyc, facts) : undefined;
  // `isUnderReview` speaks of the activation, not of a change of account. For 'completeKyc' the
  // user must also be allowed into the activation form: without that right no button is drawn,
  // while a notice such as 'rejected' passes this condition regardless and is left to
  // `chooseFooter`.
  const footer =
    activationData && hasPennyTest && !isUnderReview && (notice !== 'completeKyc' || mayActivate)
      ? chooseFooter({ notice, facts, mayChange })
      : undefined;

  // Given as the effect itself, so React takes what it returns as the cleanup. The empty list
  // makes it run when the card is mounted and not at each drawing.
  useEffect(blockScreenCapture, []);

  const trackHold = useEffectEvent(() => {
    if (!account.isOnHold) return;
    trackBankAccount('Update Bank Details Banner', 'Displayed', { activationStatus });
  });
  useEffect(() => trackHold(), []);

  // As an effect event it reads the latest values without depending on them: a new
  // `rejectionMessage` alone causes no further report. The properties of a display are spread last
  // and win over `activationStatus` if they name it too.
  const trackDisplays = useEffectEvent(() => {
    for (const [objectName, properties] of listDisplays(notice, facts, rejectionMessage)) {
      trackBankAccount(objectName, 'Displayed', { activationStatus, ...properties });
    }
  });
  // Compared as a text, since the record of the facts is a new one at each drawing.
  const toldFacts = JSON.stringify([needsKyc, accountNumber, facts]);
  // Reports at the first drawing and then whenever the text differs, for instance when the account
  // number arrives. In an array JSON writes undefined as null, so a change between those two isn't
  // reported.
  useEffect(() => trackDisplays(), [toldFacts]);

  // The event has the same name whichever step the button stands for. It is sent before the step
  // runs, as the step may leave the screen.
  const takeStep = (action: keyof typeof steps) => {
    trackBankAccount('Change Bank Account', 'Clicked', { bankAccountStatus: facts.status });
    steps[action]();
  };

  // Without an account the beneficiary and the rows give way to one line of text, but the notice
  // and the footer don't depend on that, so such a merchant can still be led to the KYC. The
  // fallbacks use `||` so that an empty text becomes a dash as well. The review sheet stands
  // outside the card and is mounted even while the card is loading.
  return (
    <>
      <SettingsItemCard isLoading={isLoading || account.isLoading}>
        <SettingsItemCard.Title>{t('account.bankAccountDetailsHeader')}</SettingsItemCard.Title>
        <SettingsItemCard.Content>
          <ItemContainer>
            {!hasNoAccount && (
              <>
                <View flexDirection="row" alignItems="center" padding={[1, 0, 1, 2]}>
                  <BankAccount />
                  <View flex={1}>
                    <SettingsItemCard.ListItem
                      title={t('bankAccountUpdateV2.beneficiaryName')}
                      value={bank?.accountName?.value || '-'}
                      showDivider={false}
                    />
                  </View>
                </View>
                <Divider color="shade.920" />
              </>
            )}
            {notice && (
              <BankAccountBanner
                // The key makes each notice report once that it was shown.
                key={notice}
                notice={notice}
                accountNumber={accountNumber}
                review={facts.review}
              />
            )}
            {hasNoAccount ? (
              <View padding={2}>
                <Text align="center">{t('bankAccountUpdateV2.noBankAccount')}</Text>
              </View>
            ) : (
              <>
                <SettingsItemCard.ListItem
                  title={t('bankAccountUpdateV2.bankAccountNumber')}
                  value={accountNumber || '-'}
                />
                <SettingsItemCard.ListItem
                  title={t('bankAccountUpdateV2.ifsc')}
                  value={bank?.ifsc?.value || '-'}
                />
                <SettingsItemCard.ListItem
                  title={t('bankAccountUpdateV2.updatedOn')}
                  value={account.updatedOn}
                />
                <SettingsItemCard.ListItem
                  title={t('bankAccountUpdateV2.settlements')}
                  value={
                    <SettlementsBadge
                      isOnHold={isOnHold}
                      hintTestID={testId('bank-details-tooltip')}
                    />
                  }
                  showDivider={false}
                />
              </>
            )}
          </ItemContainer>
        </SettingsItemCard.Content>
        {footer && (
          <SettingsItemCard.Footer>
            <Button
              variant="secondary"
              size="large"
              block
              onClick={() => takeStep(footer.action)}
              testID={testId('bank-account-details-change-button')}
            >
              {t(footer.label)}
            </Button>
          </SettingsItemCard.Footer>
        )}
      </SettingsItemCard>
      <BankDetailsReviewBottomsheet {...account.reviewSheet} />
    </>
  );
}
