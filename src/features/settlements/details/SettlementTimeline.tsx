/*
 * Draws the course of a settlement as one or two steps joined by a line, inside an accordion. The
 * first step is the creation, with its time if known; the status decides whether a second one
 * follows and which. Steps and shimmer share the same connector, whose measures depend on the size
 * of a step's circle.
 */
import { getSettlementsTimelineDisplayFormat } from '#/core/formats/dates';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { CheckIcon } from '#/quarl/icons/Check';
import { CloseIcon } from '#/quarl/icons/Close';
import type { Icon } from '#/quarl/icons/drawIcon';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import type { Settlement } from './breakup';
import { Card } from './Card';
import { SettlementDetailsAccordion } from './SettlementDetailsAccordion';

/**
 * Becomes part of the names of the colour tokens for a step's background and icon, so a new value
 * needs tokens of that name in both groups.
 */
type Feedback = 'neutral' | 'positive' | 'negative';

interface StepProps {
  icon: Icon;
  feedback: Feedback;
  label: string;
  time?: string;
}

/**
 * `icon` is renamed because JSX takes a tag in lower case for a built-in element; only a
 * capitalised name is rendered as the component passed in.
 */
function Step({ icon: StepIcon, feedback, label, time }: StepProps) {
  return (
    <Box flexDirection="row" gap="spacing.4">
      <Box
        width="20px"
        height="20px"
        alignItems="center"
        justifyContent="center"
        borderRadius={10}
        backgroundColor={`feedback.background.${feedback}.lowContrast`}
      >
        <StepIcon size={12} color={`feedback.text.${feedback}.lowContrast`} />
      </Box>
      <Box flex={1}>
        <Text size="small" weight="bold">
          {label}
        </Text>
        {time && (
          <Text size="small" type="subtle">
            {time}
          </Text>
        )}
      </Box>
    </Box>
  );
}

/** The line between the circles of two steps. */
function Connector() {
  // The margins run top, right, bottom, left. A circle is 20px wide, so 10px on the left puts the
  // line at its middle; change the two together.
  return (
    <Box
      width="1px"
      height="16px"
      margin={['spacing.2', 'spacing.0', 'spacing.2', '10px']}
      backgroundColor="surface.border.normal.lowContrast"
    />
  );
}

/** When a settlement was made, and how it ended. */
export function SettlementTimeline({ settlement }: { settlement: Settlement }) {
  const { t } = useTranslation();
  // PROCESSED adds a positive step and FAILED a negative one, neither with a time, as only the
  // creation's is read here. The two exclude each other, and under any other status the creation
  // stands alone, without a connector.
  const { status, createdAt } = settlement;

  return (
    <Card>
      <SettlementDetailsAccordion title={t('settlements.timeline')}>
        <Box padding={['spacing.0', 'spacing.5', 'spacing.5']}>
          <Step
            icon={CheckIcon}
            feedback="neutral"
            label={t('settlements.created')}
            time={createdAt ? getSettlementsTimelineDisplayFormat(createdAt) : undefined}
          />
          {status === 'PROCESSED' && (
            <>
              <Connector />
              <Step icon={CheckIcon} feedback="positive" label={t('settlements.processed')} />
            </>
          )}
          {status === 'FAILED' && (
            <>
              <Connector />
              <Step icon={CloseIcon} feedback="negative" label={t('settlements.failed')} />
            </>
          )}
        </Box>
      </SettlementDetailsAccordion>
    </Card>
  );
}

export function SettlementTimelineShimmer() {
  return (
    <Card padding="spacing.5">
      <Box flexDirection="row" gap="spacing.4">
        <Skeleton width={20} height={20} />
        <Box gap="spacing.3">
          <Skeleton width={100} height={20} />
          <Skeleton width={220} height={12} />
        </Box>
      </Box>
      <Connector />
      <Box flexDirection="row" gap="spacing.4">
        <Skeleton width={20} height={20} />
        <Skeleton width={100} height={20} />
      </Box>
    </Card>
  );
}
