/*
 * Asks for the document that shows how the business was registered, with the kind
 * `businessRegistration` whatever the type of business. Only the heading varies: the type from the
 * record is looked up in a table of titles. A link to the PDF merger stands below the file's
 * place.
 */
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { testId } from '#/shared/theme/testIds';
import { DocumentCard, type DocumentCardProps } from './DocumentCard';
import { PDFMergerLink } from './PDFMergerLink';

/** These types of business have another document in place of a certificate of incorporation. */
const TITLES: { [Type in MerchantBusinessTypeEnum]?: TextKey } = {
  PARTNERSHIP: 'activation.documentUploadPartnershipDeedCardHeader',
  TRUST: 'activation.documentUploadTrustRegistrationCardHeader',
  SOCIETY: 'activation.documentUploadSocietyRegistrationCardHeader',
  NGO: 'activation.documentUploadNGORegistrationCardHeader',
  HUF: 'activation.documentUploadHUFDeedCardHeader',
};

export function IncorporationCertificateCard(props: DocumentCardProps) {
  const { t } = useTranslation();
  // "TRUST" finds the heading for a trust's registration. A type that isn't in the table, or a
  // record without a type, finds none and gets the heading for a certificate of incorporation.
  const type = props.record?.business?.type?.value;
  const title = type && TITLES[type];
  return (
    <DocumentCard
      {...props}
      title={t(title ?? 'activation.documentUploadCertificateIncorporationCardHeader')}
      titleTestID={testId('incorporation-certificate-heading')}
      kind="businessRegistration"
      helpText={t('activation.fileUploadMergerHelpText')}
      eventTitle="Incorporation Certificate Card"
      eventName="Business Registration"
    >
      <PDFMergerLink />
    </DocumentCard>
  );
}
