import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { ADDRESS_BY_PINCODE_QUERY } from '#/graphql/activationFormDocuments';
import { useTranslation } from '#/i18n/i18n';
import { LookupField } from '#/shared/forms/LookupField';
import type { TextFieldProps } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { useProposal } from '#/shared/forms/useProposal';
import { PIN_CODE } from './addressRules';

type PinFieldProps = Omit<TextFieldProps, 'onChange'> & {
  /** Which of the merchant's addresses. */
  place: 'Registered' | 'Operation';
  /** As a `LookupField` takes them. */
  asksUntyped?: boolean;
  refusedText?: string;
  onStateFilled?: () => void;
};

/** Fills in the state and the city that a PIN code belongs to. */
export function PinField({ place, onStateFilled, ...fieldProps }: PinFieldProps) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { values, setFieldValue, setFieldTouched } = useFormContext<Record<string, string>>();
  const cityField = `business${place}City`;
  const stateField = `business${place}State`;
  const propose = useProposal();
  /** What the last PIN code has filled in. */
  const filled = useRef({ city: '', state: '' });

  const findPlace = async (pincode: string) => {
    const { data } = await client.query({
      query: ADDRESS_BY_PINCODE_QUERY,
      variables: { pincode },
    });
    const found = data?.addressByPincode;
    return found?.__typename === 'AddressByPincodeSuccessResponse' ? found : null;
  };

  const fillIn = (city: string, state: string) => {
    filled.current = { city, state };
    propose(cityField, city);
    setFieldValue(stateField, state);
  };

  return (
    <LookupField
      {...fieldProps}
      isComplete={(text) => PIN_CODE.test(text)}
      ask={findPlace}
      askingText={t('activation.pinCodeLoading')}
      onFound={({ city, stateCode }) => {
        if (!stateCode) return;
        fillIn(city ?? '', stateCode);
        setFieldTouched(stateField);
        onStateFilled?.();
      }}
      // They belong to the PIN code before. What the merchant has typed stays.
      onRefused={() => {
        const { city, state } = filled.current;
        if (values[cityField] === city && values[stateField] === state) fillIn('', '');
      }}
    />
  );
}
