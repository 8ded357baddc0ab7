import { Pressable } from 'react-native';
import { useCountry } from '#/core/country/CountryProvider';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { StatusBadge } from '../statuses/StatusBadge';
import { ListRow } from './ListRow';

type ListItemProps = {
  /** In the currency's main unit. */
  amount: number | string;
  /** The user's own currency when left out. */
  currency?: string;
  status: string;
  /** One line under the amount, such as the time and the customer's e-mail address. */
  details: string;
  icon?: OldIcon;
  statusIcon?: OldIcon;
  onClick?: () => void;
  disabled?: boolean;
  /** In units of 8 px. */
  marginHorizontal?: number;
  /** Nothing follows below it, so that it needs no rule. */
  isLast?: boolean;
  testID?: string;
};

export function ListItem({
  amount,
  currency,
  status,
  details,
  icon: Icon,
  statusIcon: StatusIcon,
  onClick,
  disabled,
  marginHorizontal,
  isLast,
  testID,
}: ListItemProps) {
  const { activeCurrency } = useCountry();
  const ring = useFocusRing('inside');

  return (
    <Pressable
      accessibilityRole={onClick && 'button'}
      disabled={disabled || !onClick}
      onPress={() => onClick?.()}
      style={({ pressed }) => [pressed && { opacity: 0.7 }, ring]}
      testID={testID}
    >
      <ListRow marginHorizontal={marginHorizontal} isLast={isLast}>
        {Icon && <Icon size="medium" fill="shade.940" />}
        <View flex={1}>
          <Amount
            amount={Number(amount)}
            currency={currency ?? activeCurrency}
            size="large"
            weight="regular"
          />
          <Text size="xsmall" color="shade.960" maxLines={1}>
            {details}
          </Text>
        </View>
        {StatusIcon && <StatusIcon size="small" fill="shade.960" />}
        <StatusBadge status={status} />
      </ListRow>
    </Pressable>
  );
}
