/*
 * Shows the address, reference and description of a link, with its id and notes in an accordion.
 * Only the address can be copied. Notes that are missing or empty become a plain row with "--",
 * for which `LinkFact` is used without children.
 */
import { transformPaymentLinkIdByVersion } from '#/features/paymentLinks/invoiceTerms';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { useTranslation } from '#/i18n/i18n';
import { NotesRow } from '#/shared/components/detailsView/NotesRow';
import { Section } from '#/shared/components/detailsView/Section';
import { useCopyWithNotice } from '#/shared/components/useCopyWithNotice';
import { LinkFact } from './LinkFact';
import type { PaymentLinkRecord } from './PaymentLinkRecord';
import { trackLinkDetails } from './trackLinkDetails';

/** Where the link leads, and what the merchant wrote on it. */
export function LinkSummary({ link }: { link: PaymentLinkRecord }) {
  const { t } = useTranslation();
  const { isPLV2Compat } = usePaymentLinkFlags();
  const copy = useCopyWithNotice();
  // The id on show goes through `transformPaymentLinkIdByVersion`, but events carry this untouched
  // one, so that they fit those of the other parts of the screen.
  const { id, url, referenceId, description, notes } = link;

  // `LinkFact` hands over the text it shows, so what is copied is the address on the screen. It is
  // called only if there is one.
  const copyUrl = (text: string) => {
    trackLinkDetails('Copy Link', 'Clicked', { paymentLinkId: id });
    copy(text, t('paymentLinkDetailsView.paymentlinkUrlCopiedTitle'));
  };

  // Runs on closing as well, with `isExpanded` set to false. The name serves both as the object of
  // the event and as its `itemName`.
  const handleAccordion = (isExpanded: boolean) => {
    const itemName = 'Invoice ID and Notes';
    trackLinkDetails(itemName, 'Expanded', { itemName, isExpanded });
  };

  return (
    <Section.List>
      <LinkFact title={t('paymentLinkDetailsView.linkUrl')} onCopy={copyUrl}>
        {url}
      </LinkFact>
      <LinkFact title={t('paymentLinkDetailsView.referenceId')}>{referenceId}</LinkFact>
      <LinkFact title={t('paymentLinkDetailsView.description')}>{description}</LinkFact>
      <Section.ListAccordion
        title={t('paymentLinkDetailsView.invoiceNotesAccordionTitle')}
        onChange={handleAccordion}
      >
        <LinkFact title={t('paymentLinkDetailsView.paymentLinkId')}>
          {transformPaymentLinkIdByVersion({ isPLV2Compat, id })}
        </LinkFact>
        {notes && Object.keys(notes).length > 0 ? (
          <NotesRow notes={notes} />
        ) : (
          <LinkFact title={t('paymentLinkDetailsView.notes')} />
        )}
      </Section.ListAccordion>
    </Section.List>
  );
}
