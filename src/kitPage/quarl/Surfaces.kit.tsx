/*
 * Shows the pieces that hold or divide content: a card with dividers, skeletons, badges of both
 * generations and an action list. Everything is drawn from fixed samples, with no state and no
 * handlers, so the section shows looks and not behaviour. The badges come from two lists, one for
 * each generation, because their variants differ.
 */
import { ActionList, ActionListItem, ActionListSection } from '#/quarl/ActionList';
import { Badge } from '#/quarl/Badge';
import { Divider } from '#/quarl/Divider';
import { BankAccountIcon } from '#/quarl/icons/BankAccount';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import { Amount } from '#/quarl/old/Amount';
import { Badge as OldBadge } from '#/quarl/old/Badge';
import { Card } from '#/quarl/old/Card';
import { Divider as OldDivider } from '#/quarl/old/Divider';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Skeleton } from '#/quarl/Skeleton';
import { Example } from '../Example';

/**
 * Drawn twice, on light and on dark ground, with the same props both times, so any difference
 * between the two rows comes from the ground around them.
 */
const OLD_VARIANTS = ['positive', 'negative', 'warning', 'neutral'] as const;
/**
 * The newer badge has "notice" where the older has "warning", and "information" besides, so the
 * lists can't be merged: "as const" keeps the literal names, and a name that a badge doesn't take
 * fails the type check.
 */
const VARIANTS = ['positive', 'negative', 'notice', 'information', 'neutral'] as const;

/**
 * The card mixes both generations of divider on purpose of comparison, and its vertical one stands
 * in a row between two texts. The newer badges are mapped twice, which makes ten: five as they
 * come and five small with high contrast. The repeated keys don't clash, since React compares keys
 * within one array. The action list has one item selected, one plain and one disabled.
 */
export default function Surfaces() {
  return (
    <>
      <Example title="Card and dividers" direction="column">
        <Card isOnPaper gap={1.5}>
          <Text size="small" color="shade.960">
            Current balance
          </Text>
          <Amount amount={84250} currency="INR" size="xxxlarge" />
          <OldDivider />
          <View flexDirection="row" gap={2}>
            <Text>Today</Text>
            <OldDivider direction="vertical" color="shade.940" />
            <Text>12 payments</Text>
          </View>
          <Divider />
          <Text size="small">Next settlement tomorrow</Text>
        </Card>
      </Example>
      <Example title="Skeletons" direction="column">
        <Skeleton width="60%" height={20} />
        <Skeleton width={180} height={14} />
      </Example>
      <Example title="Older badges">
        {OLD_VARIANTS.map((variant) => (
          <OldBadge key={variant} variant={variant}>
            {variant}
          </OldBadge>
        ))}
      </Example>
      <Example title="Older badges on dark ground" isDark>
        {OLD_VARIANTS.map((variant) => (
          <OldBadge key={variant} variant={variant}>
            {variant}
          </OldBadge>
        ))}
      </Example>
      <Example title="Newer badges">
        {VARIANTS.map((variant) => (
          <Badge key={variant} variant={variant}>
            {variant}
          </Badge>
        ))}
        {VARIANTS.map((variant) => (
          <Badge key={variant} variant={variant} size="small" contrast="high">
            {variant}
          </Badge>
        ))}
      </Example>
      <Example title="Action list" direction="column">
        <ActionList>
          <ActionListSection title="Accounts">
            <ActionListItem
              title="Savings"
              value="savings"
              description="Ends in 4021"
              isSelected
              leading={<BankAccountIcon />}
              trailing={<ChevronRightIcon />}
            />
            <ActionListItem title="Current" value="current" leading={<BankAccountIcon />} />
            <ActionListItem
              title="Closed"
              value="closed"
              isDisabled
              leading={<BankAccountIcon />}
            />
          </ActionListSection>
        </ActionList>
      </Example>
    </>
  );
}
