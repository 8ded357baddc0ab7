/*
 * Asks for the registered address through `AddressFields` and, below it, whether the business
 * works at the same place. While the merchant answers a reviewer, the checkbox is left out by a
 * condition of its own, because it isn't an `ActivationFormField` and wouldn't vanish by itself.
 */
import { LayoutAnimation } from 'react-native';
import { trackOnForm } from '#/features/activation/formEvents';
import { useTranslation } from '#/i18n/i18n';
import { CheckField } from '#/shared/forms/CheckField';
import { ActivationCard, type ClarificationFields } from './ActivationCard';
import { AddressFields } from './AddressFields';
import { RegisteredPinField } from './RegisteredPinField';

type BusinessAddressCardProps = { clarificationFields?: ClarificationFields };

/** Where the business is registered, and whether it also works there: `hasSameAddress`. */
export function BusinessAddressCard({ clarificationFields }: BusinessAddressCardProps) {
  const { t } = useTranslation();
  return (
    <ActivationCard
      title={t('activation.businessAddressCardHeader')}
      eventTitle="Business Address Card"
      tab="businessDetails"
      clarificationFields={clarificationFields}
    >
      <AddressFields
        place="Registered"
        eventName="Registered Address"
        PinField={RegisteredPinField}
      />
      {!clarificationFields && (
        <CheckField
          name="hasSameAddress"
          size="large"
          title={t('activation.operationalAddressCheckboxTitle')}
          helpText={t('activation.operationalAddressCheckboxHelpText')}
          onChange={() => {
            // `configureNext` animates just the next change of layout, so it has to be called anew
            // for each click.
            trackOnForm('Operational Address Checkbox', 'Clicked');
            LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          }}
        />
      )}
    </ActivationCard>
  );
}
