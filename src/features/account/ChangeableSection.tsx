/*
 * Shows a titled group of facts together with at most one notice about the last request to change
 * them. The status picks the notice, and the facts follow below it in the same list. While the
 * status loads, a shimmer stands in for both, though the header stays.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { Section } from '#/shared/components/detailsView/Section';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
import { ChangeableHeader, type ChangeableHeaderProps } from './ChangeableHeader';
import { ClarificationNotice } from './ClarificationNotice';
import { RejectionBanner } from './RejectionBanner';

interface ChangeableSectionProps extends ChangeableHeaderProps {
  reviewNotice: ReactNode;
  /** Says that a reviewer has asked something. */
  questionText: string;
  onAnswer: () => void;
  answerTestID?: string;
  /** Empty when the reviewer gave no reason. */
  rejectionMessage: string;
}

/** Facts that the merchant can have changed, below what has come of the last request. */
export function ChangeableSection({
  reviewNotice,
  questionText,
  onAnswer,
  answerTestID,
  rejectionMessage,
  children,
  ...header
}: ChangeableSectionProps) {
  const { t } = useTranslation();
  // It is held here and not in the banner, so a dismissed rejection stays away when loading swaps
  // the list for the shimmer and back. A new mount starts unread.
  const [isRejectionRead, setIsRejectionRead] = useState(false);
  const { status, isLoading } = header;

  const notices = {
    UNDER_REVIEW: reviewNotice,
    NEEDS_CLARIFICATION: (
      <ClarificationNotice
        message={questionText}
        actionText={t('account.completeVerification')}
        onAnswer={onAnswer}
        testID={answerTestID}
      />
    ),
    REJECTED: rejectionMessage !== '' && !isRejectionRead && (
      <RejectionBanner message={rejectionMessage} onPress={() => setIsRejectionRead(true)} />
    ),
    VERIFIED: undefined,
    NOT_ADDED: undefined,
  };
  // Without a status, or with VERIFIED or NOT_ADDED, there is no notice. REJECTED with an empty
  // message gives false, which also drops the wrapper and its margin.
  const notice = status && notices[status];

  return (
    <View>
      <ChangeableHeader {...header} />
      {isLoading ? (
        <CardShimmer height={100} style={{ width: '100%' }} />
      ) : (
        <Section.List>
          {notice && <View margin={[0, 0, 3]}>{notice}</View>}
          {children}
        </Section.List>
      )}
    </View>
  );
}
