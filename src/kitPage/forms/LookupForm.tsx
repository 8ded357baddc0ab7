/*
 * Fills in a city from a pincode: LookupField asks findPlace, describe turns the answer into text,
 * and onFound writes the city into the other field of the same form.
 */
import { object, string } from 'yup';
import { View } from '#/quarl/old/View';
import { Form } from '#/shared/forms/Form';
import { FormSection } from '#/shared/forms/FormSection';
import { LookupField } from '#/shared/forms/LookupField';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';

type Place = { city: string; state: string };

const PLACES: Record<string, Place> = {
  560001: { city: 'Bengaluru', state: 'Karnataka' },
  600001: { city: 'Chennai', state: 'Tamil Nadu' },
};
const SLOW_PIN_CODE = '600001';
const LOST_PIN_CODE = '700001';

/**
 * Kept at module level, so the failure comes once per load of the page and not once per form. The
 * first 700001 throws, and later ones get Kolkata even after a remount.
 */
let isConnected = false;

/** A server that knows two places, one of them after a while, and has to be asked twice for a third. */
async function findPlace(pinCode: string) {
  // The unequal waits let answers overtake each other: 600001 asked at 0 ms answers at 2000, while
  // 560001 asked at 500 answers at 800.
  await new Promise((resolve) => setTimeout(resolve, pinCode === SLOW_PIN_CODE ? 2000 : 300));
  if (pinCode === LOST_PIN_CODE && !isConnected) {
    isConnected = true;
    // Fetch also rejects with a TypeError when the network fails, so this looks like a lost
    // connection and not like an unknown pincode.
    throw new TypeError('Failed to fetch');
  }
  // A pincode outside the table, such as 110001, gives undefined and doesn't throw.
  return pinCode === LOST_PIN_CODE ? { city: 'Kolkata', state: 'West Bengal' } : PLACES[pinCode];
}

/**
 * The pincode pattern is repeated in isComplete below; change both together, or codes may be
 * looked up that the rules refuse.
 */
const rules = object({
  pinCode: string().matches(/^[1-9]\d{5}$/, 'Enter a 6 digit pincode only'),
  city: string().required('Required'),
});

export function LookupForm() {
  const form = useForm({ initialValues: { pinCode: '', city: '' }, rules });
  return (
    <View height="320px">
      <Form form={form}>
        <FormSection>
          <LookupField
            name="pinCode"
            label="Pincode"
            helpText="560001, slowly 600001, at the second try 700001"
            type="number"
            isComplete={(text) => /^[1-9]\d{5}$/.test(text)}
            ask={findPlace}
            askingText="Fetching pincode details..."
            describe={({ city, state }) => `${city}, ${state}`}
            refusedText="Invalid Pincode"
            onFound={({ city }) => form.setFieldValue('city', city)}
          />
          <TextField name="city" label="City" />
        </FormSection>
      </Form>
    </View>
  );
}
