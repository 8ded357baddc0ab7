/*
 * Sets a reviewer's question in a negative banner with a small button under it at the right; texts
 * and action come from the caller, so the bank account and GSTIN sections can share it.
 */
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { NegativeBanner } from '#/shared/components/banners/NegativeBanner';

interface ClarificationNoticeProps {
  message: string;
  actionText: string;
  onAnswer: () => void;
  testID?: string;
}

/** A reviewer has asked something, which the merchant can answer from here. */
export function ClarificationNotice(props: ClarificationNoticeProps) {
  const { message, actionText, onAnswer, testID } = props;
  return (
    <View>
      <NegativeBanner message={message} />
      <View alignItems="flex-end" margin={[0, '-11px', 0, 0]}>
        <Button variant="tertiary" size="xsmall" onClick={onAnswer} testID={testID}>
          {actionText}
        </Button>
      </View>
    </View>
  );
}
