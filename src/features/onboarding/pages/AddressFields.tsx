/*
 * Draws the four fields of one address and reports when they are used. `place` alone decides which
 * address it is: it goes into the names under which the form keeps the values, and picks the words
 * for events and test ids. Both addresses can thus stand in one form without sharing a value.
 */
import { PinField } from '#/features/activation/fields/PinField';
import { STATE_OPTIONS } from '#/features/activation/record/states';
import type { createPageTracker } from '#/features/onboarding/pager/pageEvents';
import { useTranslation } from '#/i18n/i18n';
import { ChoiceField } from '#/shared/forms/ChoiceField';
import { TextField } from '#/shared/forms/TextField';
import { testId } from '#/shared/theme/testIds';

type AddressFieldsProps = {
  /** Which of the merchant's addresses. */
  place: 'Registered' | 'Operation';
  /**
   * Taken from the tracker's own type, so the field type may be left out and counts as 'text'.
   * Only the state, which is picked from a list, passes 'select'.
   */
  trackField: ReturnType<typeof createPageTracker>['trackField'];
};

/**
 * The operation address is called 'Operational' in events but 'Operation' in field names, so
 * neither can be built from the other. For the PIN code of the registered address this gives the
 * event name 'Business Registered Address Pincode' and the field `businessRegisteredPin`.
 */
const PLACES = {
  Registered: { eventName: 'Business Registered', id: 'business-address' },
  Operation: { eventName: 'Business Operational', id: 'business-operational-address' },
};

/** The fields of one address. A stored PIN code also fills in the city and the state. */
export function AddressFields({ place, trackField }: AddressFieldsProps) {
  const { t } = useTranslation();
  const { eventName, id } = PLACES[place];
  return (
    <>
      <TextField
        name={`business${place}Address`}
        label={t('activation.registeredAddressInputLabel')}
        autoCapitalize="none"
        onBlur={() => trackField(`${eventName} Address`)}
        testID={testId(`${id}-line1-activation-field`)}
      />
      <PinField
        place={place}
        name={`business${place}Pin`}
        label={t('activation.pincodeInputLabel')}
        type="number"
        asksUntyped
        refusedText={t('businessDetailsValidationSchema.invalidPincodeErrorMessage')}
        onBlur={() => trackField(`${eventName} Address Pincode`)}
        testID={testId(`${id}-pincode-activation-field`)}
      />
      <TextField
        name={`business${place}City`}
        label={t('activation.cityInputLabel')}
        autoCapitalize="none"
        onBlur={() => trackField(`${eventName} City`)}
        testID={testId(`${id}-city-activation-field`)}
      />
      <ChoiceField
        name={`business${place}State`}
        label={t('activation.statePickerInputLabel')}
        title={t('activation.statePickerInputLabel')}
        data={STATE_OPTIONS}
        onOpen={() => trackField(`${eventName} State`, 'select')}
        testID={testId(`${id}-state-activation-field`)}
      />
    </>
  );
}
