/*
 * Asks for the form 80G letter through `DocumentCard`, with a fixed kind and no help text of its
 * own.
 */
import { useTranslation } from '#/i18n/i18n';
import { DocumentCard, type DocumentCardProps } from './DocumentCard';

export function FormEightyAllotmentLetterCard(props: DocumentCardProps) {
  const { t } = useTranslation();
  return (
    <DocumentCard
      {...props}
      title={t('activation.documentUploadFormEightyCardHeader')}
      kind="form80g"
      eventTitle="Form Eighty Allotment Letter Card"
      eventName="Form 80G"
    />
  );
}
