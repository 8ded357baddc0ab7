/*
 * Shows a sheet with one radio option for each of the user's merchants and hands the chosen one to
 * its parent. The sheet keeps no state: the parent opens and closes it through visible and does
 * the switching in onChoose. Opening it tracks the number of merchants, and a choice is tracked
 * before it is handed on.
 */
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import type { USER_MERCHANTS_QUERY } from '#/features/settings/documents';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { BottomSheet, BottomSheetBody, BottomSheetHeader } from '#/quarl/BottomSheet';
import { RadioGroup } from '#/quarl/old/RadioGroup';
import { View } from '#/quarl/old/View';
import type { MerchantChoice } from './storeMerchant';

const screen = AppBottomSheetNames.SWITCH_MERCHANT_BOTTOMSHEET;

type SwitchMerchantProps = {
  user: NonNullable<ResultOf<typeof USER_MERCHANTS_QUERY>['userById']>;
  currentMerchant?: string;
  visible: boolean;
  onClose: () => void;
  onChoose: (choice: MerchantChoice) => void;
};

/** Lists whom the user works for. */
export function SwitchMerchant({
  user,
  currentMerchant,
  visible,
  onClose,
  onChoose,
}: SwitchMerchantProps) {
  const { t } = useTranslation();
  const title = t('switchMerchant.header');
  useSheetView({ isVisible: visible, screen, title });

  // As an effect event it reads the latest user without being a dependency, so a list that is
  // refreshed while the sheet is open isn't counted as another opening.
  const trackAccounts = useEffectEvent(() =>
    AnalyticsTracker.track({
      objectName: 'Choose Account',
      actionName: 'Fetched',
      screen,
      properties: { totalAccountsCount: user.merchants?.length },
    }),
  );
  useEffect(() => {
    if (visible) trackAccounts();
  }, [visible]);

  const handleChange = (merchantId: string) => {
    AnalyticsTracker.track({
      objectName: 'Account',
      actionName: 'Selected',
      screen,
      properties: { selectedAccount: merchantId },
    });
    // The role belongs to the pair of user and merchant, so it is looked up anew for each choice.
    // Without an entry it stays undefined, which storeMerchant writes as an empty role.
    const role = user.roles?.find(({ merchant }) => merchant.id === merchantId);
    onChoose({ merchantId, userRole: role?.payments });
  };

  return (
    <BottomSheet isOpen={visible} onDismiss={onClose}>
      <BottomSheetHeader title={title} />
      <BottomSheetBody>
        <View padding={[0, 3]}>
          <RadioGroup value={currentMerchant} onChange={handleChange} accessibilityLabel={title}>
            {user.merchants?.map(({ id, name }) => {
              // An empty name counts as a missing one. Registered 'Lotus Ltd' with display 'Lotus'
              // gives the title 'Lotus' and the help text 'Lotus Ltd'; without a display name the
              // title is 'Lotus Ltd' alone, and without either it is the id.
              const registeredName = name?.registered || id;
              const shownName = name?.display || registeredName;
              return (
                <RadioGroup.Option
                  key={id}
                  value={id}
                  title={shownName}
                  helpText={registeredName === shownName ? undefined : registeredName}
                />
              );
            })}
          </RadioGroup>
        </View>
      </BottomSheetBody>
    </BottomSheet>
  );
}
