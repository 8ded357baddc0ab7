/*
 * Shows a section's day as its header: `today` and `yesterday` are translated, while any other
 * `subTitle` is taken as a date and formatted for display.
 */
import { getSectionHeaderDisplayDateFormat } from '#/core/formats/dates';
import { useTranslation } from '#/i18n/i18n';
import type { TransactionSection } from '#/shared/lists/dateSections';
import { SectionHeader } from './SectionHeader';

/** The header of a section that `getDateBasedSections` made. */
export function DateSectionHeader({ subTitle }: Pick<TransactionSection<unknown>, 'subTitle'>) {
  const { t } = useTranslation();
  const day =
    subTitle === 'today' || subTitle === 'yesterday'
      ? t(`dates.${subTitle}`)
      : getSectionHeaderDisplayDateFormat(subTitle);
  return <SectionHeader subTitle={day} />;
}
