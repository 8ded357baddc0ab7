/*
 * Puts a button on the settings' card that opens the sheet of merchants, and passes the choice to
 * useMerchantSwitch. The list comes from a query for the stored user id, the checked option from
 * the stored merchant id. A switch therefore moves the check mark by changing the store, with no
 * state to keep in step here. Only whether the sheet is open is held locally.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useStorageString } from '#/core/store/storageHooks';
import { USER_MERCHANTS_QUERY } from '#/features/settings/documents';
import type { SettingsScreen } from '#/features/settings/settingsEvents';
import { useTranslation } from '#/i18n/i18n';
import { UserSwitch } from '#/quarl/icons/UserSwitch';
import { Button } from '#/quarl/old/Button';
import { SwitchMerchant } from './SwitchMerchant';
import type { MerchantChoice } from './storeMerchant';
import { useMerchantSwitch } from './useMerchantSwitch';

type SwitchMerchantButtonProps = {
  screen: SettingsScreen;
  testID: string;
};

/** Lets those who work for several merchants turn to another one. */
export function SwitchMerchantButton({ screen, testID }: SwitchMerchantButtonProps) {
  const { t } = useTranslation();
  const [isChoosing, setIsChoosing] = useState(false);
  const switchMerchant = useMerchantSwitch(screen);
  const [userId] = useStorageString('USER_ID');
  // The id comes from the store, so that the user can also leave a merchant whose record doesn't
  // load.
  const [currentMerchant] = useStorageString('MERCHANT_ID');
  // Until the store has a user id, skipToken keeps the query from being sent, and the button stays
  // away.
  const { data } = useQuery(
    USER_MERCHANTS_QUERY,
    userId ? { variables: { id: userId } } : skipToken,
  );
  const user = data?.userById;

  // One merchant leaves nothing to turn to. The return comes after all hooks, which React needs
  // called in the same order each time.
  if (!user?.merchants || user.merchants.length < 2) return null;

  const handlePress = () => {
    AnalyticsTracker.track({ objectName: 'Choose Account', actionName: 'Clicked', screen });
    setIsChoosing(true);
  };

  // Choosing the current merchant only closes the sheet; a switch to it would needlessly restart
  // what lies beneath.
  const handleChoice = (choice: MerchantChoice) => {
    setIsChoosing(false);
    if (choice.merchantId !== currentMerchant) switchMerchant(choice);
  };

  return (
    <>
      <Button
        variant="tertiary"
        size="small"
        icon={UserSwitch}
        accessibilityLabel={t('switchMerchant.header')}
        onClick={handlePress}
        testID={testID}
      />
      <SwitchMerchant
        user={user}
        currentMerchant={currentMerchant}
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onChoose={handleChoice}
      />
    </>
  );
}
