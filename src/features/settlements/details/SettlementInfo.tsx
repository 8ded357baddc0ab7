/*
 * Shows the id of a settlement and, if it has one, its UTR, in an accordion that starts open, with
 * a copy button beside each value. Both buttons report the copying first and then pass the text,
 * with a translated notice, to the function from `useCopyWithNotice`. The shimmer draws two pairs
 * of bars with a divider between them, the shape the card has when a UTR is there.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { Copy } from '#/quarl/icons/Copy';
import { Button } from '#/quarl/old/Button';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import { useCopyWithNotice } from '#/shared/components/useCopyWithNotice';
import { testId } from '#/shared/theme/testIds';
import type { Settlement } from './breakup';
import { Card } from './Card';
import { SettlementDetailsAccordion } from './SettlementDetailsAccordion';
import { SettlementDetailsTooltip } from './SettlementDetailsTooltip';
import { trackDetails } from './trackDetails';

/**
 * `children` must be a plain string, not any node, because it is also read into the button's
 * accessibility label.
 */
interface CopyableProps {
  children: string;
  onCopy: () => void;
  testID?: string;
}

/**
 * The label for screen readers joins the word for copying with the value itself; without the
 * value, the two buttons on the card would sound alike.
 */
function Copyable({ children, onCopy, testID }: CopyableProps) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center">
      <Text weight="bold" style={styles.text}>
        {children}
      </Text>
      {/* The button is higher than the text, and must not make its row so. */}
      <Box margin={['-8px', 'spacing.0']}>
        <Button
          variant="tertiary"
          size="small"
          icon={Copy}
          accessibilityLabel={`${t('settingsV2.copy')} ${children}`}
          onClick={onCopy}
          testID={testID}
        />
      </Box>
    </Box>
  );
}

/** By what Kestrane and the bank know a settlement. */
export function SettlementInfo({ settlement }: { settlement: Settlement }) {
  const { t } = useTranslation();
  const copy = useCopyWithNotice();
  const { id, utr } = settlement;

  const copySettlementId = () => {
    trackDetails('Settlement ID', 'Copied', { settlementID: id });
    copy(id, t('settlementsDetailView.settlementIdCopiedTitle'));
  };
  // Takes the text as an argument because `utr` may be missing: the call stands inside the branch
  // that has checked it, so a string is certain there. An empty UTR hides the row and its divider
  // as a missing one does.
  const copyUtr = (text: string) => {
    trackDetails('UTR Number', 'Copied', { settlementID: text });
    copy(text, t('settlements.utrCopied'));
  };

  return (
    <Card>
      <SettlementDetailsAccordion title={t('settlements.details')} defaultExpanded>
        <Box gap="spacing.4" padding={['spacing.0', 'spacing.5', 'spacing.5']}>
          <Box>
            <Box flexDirection="row" alignItems="center">
              <Text size="small" type="subtle">
                {t('settlements.settlementId')}
              </Text>
              <SettlementDetailsTooltip settlementComponent="SETTLEMENT_INFO" />
            </Box>
            <Copyable onCopy={copySettlementId} testID={testId('settlement-copy-btn')}>
              {id}
            </Copyable>
          </Box>
          {utr && (
            <>
              <Divider />
              <Box>
                <Text size="small" type="subtle">
                  {t('settlements.utr')}
                </Text>
                <Copyable onCopy={() => copyUtr(utr)}>{utr}</Copyable>
              </Box>
            </>
          )}
        </Box>
      </SettlementDetailsAccordion>
    </Card>
  );
}

function PairShimmer() {
  return (
    <Box gap="spacing.3">
      <Skeleton width={120} height={20} />
      <Skeleton width="90%" height={14} />
    </Box>
  );
}

export function SettlementInfoShimmer() {
  return (
    <Card gap="spacing.5" padding="spacing.5">
      <PairShimmer />
      <Divider />
      <PairShimmer />
    </Card>
  );
}

/**
 * React Native doesn't shrink a flex child by default. This lets a long value give way within the
 * row, so that it doesn't push the copy button out.
 */
const styles = StyleSheet.create({ text: { flexShrink: 1 } });
