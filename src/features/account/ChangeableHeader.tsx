import type { ReactNode } from 'react';
import type { GstStatusEnum } from '#/features/accountUpdates/gstin/gstStatus';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { View } from '#/quarl/old/View';
import { LinkButton } from '#/shared/components/buttons/LinkButton';
import { Section } from '#/shared/components/detailsView/Section';

export interface ChangeableHeaderProps {
  title: string;
  /** The status of the last change, given only for users who may ask for another one. */
  status?: GstStatusEnum;
  isLoading: boolean;
  /** Missing where the app can't change it. */
  onChange?: () => void;
  changeTestID: string;
  /** Follows the title. */
  children?: ReactNode;
}

const LABELS: Partial<Record<GstStatusEnum, TextKey>> = {
  NOT_ADDED: 'account.addCTALabel',
  UNDER_REVIEW: 'account.underReviewCTALabel',
};

/**
 * A section's title with a button to change its content, which is disabled while a change is under
 * way.
 */
export function ChangeableHeader(props: ChangeableHeaderProps) {
  const { title, status, isLoading, onChange, changeTestID, children } = props;
  const { t } = useTranslation();
  return (
    <View flexDirection="row" alignItems="flex-end">
      <View style={{ flexShrink: 1 }}>
        <Section.Header>{title}</Section.Header>
      </View>
      <View margin={[0, 0, 1]}>{children}</View>
      {status && !isLoading && onChange && (
        <View margin={[0, 1, 1, 'auto']} padding={[0, 0, 0, 1]}>
          <LinkButton
            variant="link"
            size="xsmall"
            fontWeight="regular"
            disabled={status === 'UNDER_REVIEW' || status === 'NEEDS_CLARIFICATION'}
            onClick={onChange}
            testID={changeTestID}
          >
            {t(LABELS[status] ?? 'account.changeCTALabel')}
          </LinkButton>
        </View>
      )}
    </View>
  );
}
