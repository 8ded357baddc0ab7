/*
 * Asks for the form 12A letter. The card is put together from `ActivationCard` and `DocumentField`
 * directly, because `DocumentCard` gives its document a single event name for all moments and this
 * letter needs three.
 */
import { ActivationCard } from '#/features/activation/fields/ActivationCard';
import { useTranslation } from '#/i18n/i18n';
import type { DocumentCardProps } from './DocumentCard';
import { DocumentField } from './DocumentField';

// Analytics knows this letter by another name at each moment.
const EVENT_NAMES = { focused: 'Form 12A', filled: 'Form 12 A', commented: 'Form 12G' };

export function FormTwelveAllotmentLetterCard(props: DocumentCardProps) {
  const { t } = useTranslation();
  return (
    <ActivationCard
      title={t('activation.documentUploadFormTwelveCardHeader')}
      eventTitle="Form Twelve Allotment Letter Card"
      tab="documentUpload"
      clarificationFields={props.clarificationFields}
    >
      <DocumentField {...props} kind="form12a" eventNames={EVENT_NAMES} />
    </ActivationCard>
  );
}
