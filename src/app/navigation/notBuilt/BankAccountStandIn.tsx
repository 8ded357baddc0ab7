/*
 * Shows the bank account with the state of its change, and starts a new change behind two-factor
 * authentication. The status decides whether the card is drawn at all and which screen follows,
 * while a remote switch picks the version of the change. The route's params can also open a sheet
 * saying that the new details are under review.
 */
import { useState } from 'react';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteSwitch } from '#/core/remoteConfig/useRemoteSwitch';
import { BankDetailsReviewBottomsheet } from '#/features/accountUpdates/bankAccount/BankDetailsReviewBottomsheet';
import { useBankAccountUpdate } from '#/features/accountUpdates/bankAccount/useBankAccountUpdate';
import { TwoFactorSetupBottomSheet } from '#/features/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/features/auth/stepUp/useTwoFactorAuth';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { ItemContainer } from '#/shared/settingsCards/ItemContainer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';

/** Holds the place of the card that shows the merchant's bank account and has it changed. */
export function BankAccountStandIn() {
  const { replace } = useAppNavigation();
  const { params } = useAppRoute<'Account' | 'BankAccountAndSettlements'>();
  const { activationData, bankAccountStatus } = useBankAccountUpdate();
  const hasPennyTest = useRemoteSwitch(RemoteConfigKeys.FEATURE_ENABLE_BANK_ACCOUNT_UPDATE_V2);
  const { startTwoFactorAuth, twoFactorSetupBottomsheetProps } = useTwoFactorAuth();
  // Holds the params object whose review sheet was closed. The comparison is by identity, so the
  // sheet stays closed for that object and opens again when the route gets a new one with the same
  // status.
  const [toldParams, setToldParams] = useState<typeof params>();
  const bank = activationData?.bank;

  // Serves both as the action to authenticate for and as a key of `RouteNames`, so the two must
  // keep the same spelling.
  const change = hasPennyTest ? 'BANK_ACCOUNT_UPDATE_V2' : 'BANK_ACCOUNT_UPDATE';
  // Clarification wins over the version: with the switch on and 'NEEDS_CLARIFICATION', the user
  // authenticates for 'BANK_ACCOUNT_UPDATE_V2' but lands on the clarification screen.
  const changeAccount = () =>
    startTwoFactorAuth(change, () =>
      replace(
        bankAccountStatus === 'NEEDS_CLARIFICATION'
          ? RouteNames.BANK_ACCOUNT_UPDATE_NEEDS_CLARIFICATION
          : RouteNames[change],
      ),
    );

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!bankAccountStatus) return null;
  return (
    <SettingsItemCard>
      <SettingsItemCard.Title>BANK ACCOUNT</SettingsItemCard.Title>
      <SettingsItemCard.Content>
        <ItemContainer>
          <SettingsItemCard.ListItem title="Account Number" value={bank?.accountNumber?.value} />
          <SettingsItemCard.ListItem title="Beneficiary Name" value={bank?.accountName?.value} />
          <SettingsItemCard.ListItem title="Change" value={bankAccountStatus} showDivider={false} />
        </ItemContainer>
      </SettingsItemCard.Content>
      <SettingsItemCard.Footer>
        <Button variant="secondary" size="large" block onClick={changeAccount}>
          Change bank account
        </Button>
      </SettingsItemCard.Footer>
      <TwoFactorSetupBottomSheet {...twoFactorSetupBottomsheetProps} />
      <BankDetailsReviewBottomsheet
        visible={
          params?.bankAccountUpdateVerificationStatus === 'under_review' && params !== toldParams
        }
        onClose={() => setToldParams(params)}
      />
    </SettingsItemCard>
  );
}
