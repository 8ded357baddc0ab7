import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FeatureGate } from '#/core/gates/FeatureGate';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import type { PaymentLinkStatusEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { Divider } from '#/shared/components/rows/Divider';
import { BottomSheet } from '#/shared/components/search/BottomSheet';
import type { SearchFilterOption } from '#/shared/components/search/searchFilters';
import { DateFilter } from '#/shared/lists/DateFilter';
import { testId } from '#/shared/theme/testIds';
import { Filter } from './Filter';
import { SearchButton } from './SearchButton';
import { trackInTab } from './trackPaymentLinks';

interface LinkFilters {
  status?: PaymentLinkStatusEnum[] | null;
  fromDate?: string | null;
  toDate?: string | null;
}

interface PaymentLinkFiltersProps {
  /** From `usePagedList`. */
  list: { filters: LinkFilters; reload: (changes: LinkFilters) => void };
}

/** Narrows the list of links to some days or to one status, or changes it for its search. */
export function PaymentLinkFilters({ list }: PaymentLinkFiltersProps) {
  const { t } = useTranslation();
  const { isPLV2Compat } = usePaymentLinkFlags();
  const [isPickingStatus, setIsPickingStatus] = useState(false);

  const statusOptions: SearchFilterOption<PaymentLinkStatusEnum>[] = [
    { value: 'PAID', label: t('filters.paid') },
    { value: 'CREATED', label: t(isPLV2Compat ? 'filters.issued' : 'filters.created') },
    { value: 'PARTIALLY_PAID', label: t('filters.partiallyPaid') },
    { value: 'CANCELLED', label: t('filters.cancelled') },
    { value: 'EXPIRED', label: t('filters.expired') },
  ];
  const statusIndex = statusOptions.findIndex(({ value }) => list.filters.status?.includes(value));
  const status = statusOptions[statusIndex];

  const trackPress = (filterName: string) =>
    trackInTab('Filter', 'Clicked', {
      filterName,
      // Reports expect `filterEmpty` to be true when a filter is set, despite its name.
      filterEmpty: Boolean(status || list.filters.fromDate),
    });

  const trackChoice = (filterName: string, filterValue: unknown) =>
    trackInTab('Filter', 'Applied', { filterName, filterValue });

  const handleStatusFilter = () => {
    trackPress('Status');
    setIsPickingStatus(true);
  };

  const handleStatusPicked = (index: number) => {
    const picked = statusOptions[index];
    if (!picked) return;
    list.reload({ status: [picked.value] });
    trackChoice('Status', picked.value);
  };

  return (
    <>
      <View flexDirection="row" alignItems="center" gap={1} padding={[1, 3]}>
        <View flex={1} flexDirection="row" flexWrap="wrap" gap={1}>
          <DateFilter
            list={list}
            onPress={() => trackPress('Date')}
            onDatesPicked={(dates) => trackChoice('Date', dates)}
            renderButton={(dates, openPicker) => (
              <Filter
                title={dates ?? t('filters.date')}
                selected={Boolean(dates)}
                onClick={openPicker}
                testID={testId('date-filter')}
              />
            )}
            screen={AppScreenNames.PAYMENT_LINKS}
          />
          <Filter
            title={status?.label ?? t('filters.status')}
            selected={Boolean(status)}
            onClick={handleStatusFilter}
            testID={testId('status-filter')}
          />
        </View>
        <FeatureGate feature="paymentLink.list.showSearch">
          <SearchButton selectedTab="paymentLinks" />
        </FeatureGate>
      </View>
      <Divider color="shade.920" />
      <BottomSheet
        visible={isPickingStatus}
        setBottomSheetVisible={setIsPickingStatus}
        options={statusOptions}
        selectedFilterIndex={status && statusIndex}
        onChange={handleStatusPicked}
        title={t('filters.selectStatus')}
        filterAction={{
          title: t('filters.clearStatus'),
          onClick: () => list.reload({ status: undefined }),
        }}
      />
    </>
  );
}
