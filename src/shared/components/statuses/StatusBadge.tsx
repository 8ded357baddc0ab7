/*
 * Draws a payment status as the old kit's badge, with label and variant both taken from
 * `usePaymentStatus`.
 */
import { View } from 'react-native';
import { Badge } from '#/quarl/old/Badge';
import { usePaymentStatus } from './usePaymentStatus';

export function StatusBadge({ status }: { status: string }) {
  const { label, badgeVariant } = usePaymentStatus(status);
  return (
    <View>
      <Badge variant={badgeVariant}>{label}</Badge>
    </View>
  );
}
