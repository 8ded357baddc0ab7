/*
 * Lets the user choose one refund status and hands it to the caller on apply. The choice lives in
 * a module-level live value, not in component state, so a tap on an option changes that value
 * alone and the caller hears of it through `onFilterApply`. Clearing sets the value to undefined,
 * which a later apply reports as no status.
 */
import { FilterSheet } from '#/features/payments/filters/FilterSheet';
import type { PaymentRefundStatusEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { createLiveValue, useLiveValue } from '#/platform/liveValue';
import { RadioGroup } from '#/quarl/old/RadioGroup';
import { Text } from '#/quarl/Text';

interface RefundFilterBottomSheetProps {
  visible: boolean;
  onClose: () => void;
  onFilterApply: (selection: { status?: PaymentRefundStatusEnum }) => void;
}

const statusOptions = [
  ['CREATED', 'transaction.refunds.created'],
  ['PENDING', 'transaction.refunds.pending'],
  ['PROCESSING', 'transaction.refunds.processing'],
  ['FAILED', 'transaction.refunds.failed'],
  ['PROCESSED', 'transaction.refunds.refunded'],
] as const;

/** What is chosen in the sheet. It outlives the list, until the app ends. */
const heldStatus = createLiveValue<PaymentRefundStatusEnum | undefined>(undefined);

export function RefundFilterBottomSheet({
  visible,
  onClose,
  onFilterApply,
}: RefundFilterBottomSheetProps) {
  const { t } = useTranslation();
  const status = useLiveValue(heldStatus);

  const handleStatusChange = (chosen: string) => {
    // `find` gives undefined for a string outside `statusOptions`, and `?? []` then leaves `value`
    // undefined, so an unknown choice clears the status. The lookup also narrows the type: the
    // plain string 'FAILED' comes back as the literal that `heldStatus` accepts.
    const [value] = statusOptions.find(([option]) => option === chosen) ?? [];
    heldStatus.change(value);
  };

  return (
    <FilterSheet
      visible={visible}
      onClose={onClose}
      onClear={() => heldStatus.change(undefined)}
      onApply={() => onFilterApply({ status })}
    >
      <Text weight="bold" type="subtle">
        {t('transaction.filter.status')}
      </Text>
      <RadioGroup
        value={status ?? ''}
        onChange={handleStatusChange}
        accessibilityLabel={t('transaction.filter.status')}
      >
        {statusOptions.map(([value, titleKey]) => (
          <RadioGroup.Option key={value} value={value} title={t(titleKey)} />
        ))}
      </RadioGroup>
    </FilterSheet>
  );
}
