/*
 * Lets the user tick payment statuses and pick one payment method, and hands the choice to the
 * owner on Apply. Each change writes a new object to the shared live value, and the sheet redraws
 * from that, so the controls show a choice before a list is narrowed by it. Clear empties the
 * shared value without calling `onFilterApply`. Closing the sheet undoes nothing: choices that
 * weren't applied are still there when it opens again.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import type { PaymentMethodEnum, PaymentStatusEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { createLiveValue, useLiveValue } from '#/platform/liveValue';
import { Box } from '#/quarl/Box';
import { Checkbox } from '#/quarl/old/Checkbox';
import { RadioGroup } from '#/quarl/old/RadioGroup';
import { Text } from '#/quarl/Text';
import { testId } from '#/shared/theme/testIds';
import { FilterSheet } from './FilterSheet';

/** What narrows a list of payments; a member that is missing lets everything through. */
export interface TransactionFilterSelection {
  /**
   * The sheet stores undefined here, not an empty array, when no status is ticked.
   */
  status?: PaymentStatusEnum[];
  method?: PaymentMethodEnum;
}

interface TransactionFilterBottomSheetProps {
  visible: boolean;
  onClose: () => void;
  onFilterApply: (selection: TransactionFilterSelection) => void;
  hideStatusFilter?: boolean;
  screen: AppScreenName;
}

const statusOptions = [
  ['CREATED', 'transaction.filter.created', 'transaction.filter.createdDesc'],
  ['AUTHORIZED', 'transaction.filter.authotized', 'transaction.filter.authorizedDesc'],
  ['CAPTURED', 'transaction.filter.captured', 'transaction.filter.capturedDesc'],
  ['FAILED', 'transaction.filter.failed', 'transaction.filter.failedDesc'],
  ['REFUNDED', 'transaction.filter.refunded', 'transaction.filter.refundedDesc'],
] as const;

/**
 * Also the lookup table with which `handleMethodChange` turns the radio group's plain string back
 * into a typed value.
 */
const methodOptions = [
  ['CARD', 'transaction.filter.creditCard'],
  ['UPI', 'transaction.filter.upi'],
  ['WALLET', 'transaction.filter.wallet'],
  ['NETBANKING', 'transaction.filter.netBanking'],
] as const;

/** What is chosen in the sheets of all lists. It outlives them, until the app ends. */
const heldSelection = createLiveValue<TransactionFilterSelection>({});

export function TransactionFilterBottomSheet({
  visible,
  onClose,
  onFilterApply,
  hideStatusFilter = false,
  screen,
}: TransactionFilterBottomSheetProps) {
  const { t } = useTranslation();
  const selection = useLiveValue(heldSelection);
  // The empty default serves the checkboxes. `handleMethodChange` reads `selection.status`
  // instead, so that a missing status stays missing and doesn't turn into an empty array.
  const { status = [], method } = selection;

  const handleStatusChange = (changed: PaymentStatusEnum, isChecked: boolean) => {
    const others = status.filter((value) => value !== changed);
    // Taking the status out before adding it keeps it from standing twice, and puts the latest
    // tick last: CREATED and FAILED with CREATED ticked again gives FAILED, CREATED.
    const chosen = isChecked ? [...others, changed] : others;
    heldSelection.change({ method, status: chosen.length > 0 ? chosen : undefined });
  };

  const handleMethodChange = (chosen: string) => {
    // A string that isn't in the table finds nothing, and the empty array then makes `value`
    // undefined, which clears the method instead of throwing.
    const [value] = methodOptions.find(([option]) => option === chosen) ?? [];
    heldSelection.change({ status: selection.status, method: value });
  };

  // Doesn't call `onClose`, so hiding the sheet after Apply is up to the owner.
  const handleApply = () => {
    AnalyticsTracker.track({
      objectName: 'Filter',
      actionName: 'Selected',
      screen,
      properties: { version: 'v2' },
    });
    onFilterApply(selection);
  };

  return (
    <FilterSheet
      visible={visible}
      onClose={onClose}
      onClear={() => heldSelection.change({})}
      onApply={handleApply}
    >
      {!hideStatusFilter && (
        <Box
          role="group"
          accessibilityLabel={t('transaction.filter.status')}
          margin={['spacing.0', 'spacing.0', 'spacing.5']}
          testID={testId('status-check-box')}
        >
          <Text weight="bold" type="subtle">
            {t('transaction.filter.status')}
          </Text>
          {statusOptions.map(([value, titleKey, helpKey]) => (
            <Checkbox
              key={value}
              checked={status.includes(value)}
              onChange={(isChecked) => handleStatusChange(value, isChecked)}
              title={t(titleKey)}
              helpText={t(helpKey)}
            />
          ))}
        </Box>
      )}
      <Text weight="bold" type="subtle">
        {t('transaction.filter.paymentMethod')}
      </Text>
      <RadioGroup
        value={method ?? ''}
        onChange={handleMethodChange}
        accessibilityLabel={t('transaction.filter.paymentMethod')}
      >
        {methodOptions.map(([value, titleKey]) => (
          <RadioGroup.Option key={value} value={value} title={t(titleKey)} />
        ))}
      </RadioGroup>
    </FilterSheet>
  );
}
