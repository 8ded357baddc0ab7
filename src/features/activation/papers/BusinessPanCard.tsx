/*
 * Asks for the business PAN through `DocumentCard`. The fixed texts and kind stand after the
 * spread, so they win over props of the same name.
 */
import { useTranslation } from '#/i18n/i18n';
import { DocumentCard, type DocumentCardProps } from './DocumentCard';

export function BusinessPanCard(props: DocumentCardProps) {
  const { t } = useTranslation();
  return (
    <DocumentCard
      {...props}
      title={t('activation.documentUploadBusinessPanCardHeader')}
      kind="businessPan"
      helpText={t('activation.documentUploadBusinessPanHelpText')}
      eventTitle="Business Pan Card"
      eventName="Business Pan"
    />
  );
}
