/*
 * Asks for the personal PAN through `DocumentCard`, which gets the record, the callbacks and any
 * clarification fields unchanged from the screen.
 */
import { useTranslation } from '#/i18n/i18n';
import { DocumentCard, type DocumentCardProps } from './DocumentCard';

export function PersonalPanCard(props: DocumentCardProps) {
  const { t } = useTranslation();
  return (
    <DocumentCard
      {...props}
      title={t('activation.documentUploadPersonalPanCardHeader')}
      kind="personalPan"
      helpText={t('activation.documentUploadPersonalPanHelpText')}
      eventTitle="Personal Pan Card"
      eventName="Personal Pan"
    />
  );
}
