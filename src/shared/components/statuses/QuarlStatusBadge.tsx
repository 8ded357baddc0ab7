/*
 * Draws a status as a small badge with an info icon, its label and variant taken from
 * `useBadgeDetails`.
 */
import { Badge } from '#/quarl/Badge';
import { InfoIcon } from '#/quarl/icons/Info';
import { useBadgeDetails } from './useBadgeDetails';

export function QuarlStatusBadge({ status }: { status: string }) {
  const { label, badgeVariant } = useBadgeDetails(status);
  return (
    <Badge size="small" icon={InfoIcon} variant={badgeVariant}>
      {label}
    </Badge>
  );
}
