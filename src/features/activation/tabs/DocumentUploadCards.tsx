/*
 * Lays out the cards of the document tab in a fixed order, showing those that the record calls
 * for. Helpers decide from the record and the address answer which cards apply, and this component
 * only turns their answers into elements. Most cards get the record alone; the Aadhaar card also
 * gets the means to save an answer, and the business proof card reports its chosen type to the
 * parent. The e-mail card depends on how the merchant signed up rather than on the list of papers.
 */
import { AadhaarEsignCard } from '#/features/activation/aadhaar/AadhaarEsignCard';
import type { AddressAnswer } from '#/features/activation/aadhaar/useAddressAnswer';
import { ContactEmailVerificationCard } from '#/features/activation/contactEmail/ContactEmailVerificationCard';
import { AdditionalDocumentCard } from '#/features/activation/papers/AdditionalDocumentCard';
import { AddressProofCard } from '#/features/activation/papers/AddressProofCard';
import { BankVerificationCard } from '#/features/activation/papers/BankVerificationCard';
import { BusinessPanCard } from '#/features/activation/papers/BusinessPanCard';
import { BusinessProofCard } from '#/features/activation/papers/BusinessProofCard';
import { FormEightyAllotmentLetterCard } from '#/features/activation/papers/FormEightyAllotmentLetterCard';
import { FormTwelveAllotmentLetterCard } from '#/features/activation/papers/FormTwelveAllotmentLetterCard';
import { IncorporationCertificateCard } from '#/features/activation/papers/IncorporationCertificateCard';
import { PersonalPanCard } from '#/features/activation/papers/PersonalPanCard';
import { type ActivationUpdate, readFields } from '#/features/activation/record/activationFields';
import {
  getDocumentCards,
  isBankVerificationCardVisible,
  isDocumentUploadFormatDescriptionVisible,
} from '#/features/activation/record/documentCards';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { Info } from '#/quarl/icons/Info';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { FormSection } from '#/shared/forms/FormSection';
import { getAddressCards } from './documentForm';

type DocumentUploadCardsProps = {
  record: ActivationData;
  /**
   * Comes from the parent, which uses the same answer to count missing papers. A second copy here
   * could show cards that the count does not know of.
   */
  address: AddressAnswer;
  /**
   * Used by the Aadhaar card alone, for saving what the merchant says about the address.
   */
  activationMutation: (update: ActivationUpdate) => void;
  /**
   * Covers submissions and refetches as well as address saves, so the Aadhaar card is told of work
   * it did not start.
   */
  isSaving: boolean;
  isSignupViaMobile: boolean;
  isEmailVerified: boolean;
  /**
   * Lets the parent work out which number to ask for; without it the rules would still follow the
   * earlier choice.
   */
  onDocumentTypeChange: (businessProof: string) => void;
};

/** What the company has to see of a merchant, which depends on its kind of business. */
export function DocumentUploadCards(props: DocumentUploadCardsProps) {
  const { record, address, isSignupViaMobile, isEmailVerified } = props;
  const { t } = useTranslation();
  // A record that is absent or has no lock counts as unlocked.
  const isFormLocked = record?.activation?.isFormLocked === true;
  // On a locked form a mobile signup sees the e-mail card only if an address was given. While the
  // form is open the card shows without one too, so that it can still be added.
  const { contactEmail } = readFields(record, ['contactEmail']);
  // Aadhaar and document are separate flags, so the two cards are decided independently and sit on
  // either side of the hint about file formats.
  const addressCards = getAddressCards(record, address);
  // The order of this list has no effect on the page, as each card below only asks whether its
  // name is in it. The allotment letter entry brings two cards.
  const cards = getDocumentCards(record);

  return (
    <>
      {addressCards.aadhaar && (
        <AadhaarEsignCard
          record={record}
          address={address}
          activationMutation={props.activationMutation}
          isSaving={props.isSaving}
        />
      )}
      {isDocumentUploadFormatDescriptionVisible(record, address.aadhaarNotLinked) && (
        <FormSection>
          <View flexDirection="row" gap={1}>
            <Info size="small" fill="shade.950" />
            <View flex={1}>
              <Text size="xsmall" color="shade.950">
                {t('activation.documentUploadFileFormatDescription')}
              </Text>
            </View>
          </View>
        </FormSection>
      )}
      {addressCards.document && <AddressProofCard record={record} />}
      {cards.includes('businessRegistration') && <IncorporationCertificateCard record={record} />}
      {cards.includes('businessProof') && (
        <BusinessProofCard record={record} onDocumentTypeChange={props.onDocumentTypeChange} />
      )}
      {cards.includes('businessPan') && <BusinessPanCard record={record} />}
      {cards.includes('personalPan') && <PersonalPanCard record={record} />}
      {isBankVerificationCardVisible(record) && <BankVerificationCard record={record} />}
      {cards.includes('allotmentLetter') && (
        <>
          <FormTwelveAllotmentLetterCard record={record} />
          <FormEightyAllotmentLetterCard record={record} />
        </>
      )}
      {cards.includes('additionalDocuments') && <AdditionalDocumentCard record={record} />}
      {isSignupViaMobile && (!isFormLocked || contactEmail !== '') && (
        <ContactEmailVerificationCard
          isEmailAlreadyVerified={isEmailVerified}
          email={contactEmail}
        />
      )}
    </>
  );
}
