/*
 * Asks for the address where the business works, through the same `AddressFields` as the
 * registered one but with a plain text input for the PIN. Its values go under the
 * `businessOperation` names for individuals too; just the title differs for them.
 */
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { TextField } from '#/shared/forms/TextField';
import { ActivationCard, type ClarificationFields } from './ActivationCard';
import { AddressFields } from './AddressFields';

type OperationAddressCardProps = {
  record: ActivationData;
  clarificationFields?: ClarificationFields;
};

/** Where the business works, which for an individual is the only address. */
export function OperationAddressCard(props: OperationAddressCardProps) {
  const { record, clarificationFields } = props;
  const { t } = useTranslation();
  // Read from the record, so a type that isn't stored yet gives the title for businesses.
  const isIndividual = record?.business?.type?.value === 'UNREGISTERED';
  return (
    <ActivationCard
      title={
        isIndividual
          ? t('activation.unregisteredBusinessAddressCardHeader')
          : t('activation.businessOperationAddressCardHeader')
      }
      eventTitle="Operation Address Card"
      tab="businessDetails"
      clarificationFields={clarificationFields}
    >
      <AddressFields place="Operation" eventName="Address" PinField={TextField} />
    </ActivationCard>
  );
}
