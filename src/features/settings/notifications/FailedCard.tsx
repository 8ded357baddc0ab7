import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { View } from '#/quarl/old/View';
import { RetryNotice } from '#/shared/components/placeholders/RetryNotice';

type FailedCardProps = { title: string; message: string; onRetry: () => void };

/** Stands among the groups' cards for one whose state didn't load. */
export function FailedCard({ title, message, onRetry }: FailedCardProps) {
  return (
    <LinkedCard title={title} testID="failed-card">
      <View padding={2}>
        <RetryNotice message={message} onRetry={onRetry} />
      </View>
    </LinkedCard>
  );
}
