import { useApolloClient } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';
import { ADDRESS_BY_PINCODE_QUERY } from '#/graphql/activationDocuments';
import { LookupField } from '#/shared/forms/LookupField';
import type { TextFieldProps } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { PIN_CODE } from './addressRules';
import { useFieldEvents } from './useFieldEvents';

/** Fills in the state and the city that a PIN code belongs to. */
export function RegisteredPinField(props: Omit<TextFieldProps, 'onChange'>) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { setFieldValue, setFieldTouched } = useFormContext();
  const { trackFilled: trackStateFilled } = useFieldEvents('State', 'Picker');

  const findPlace = async (pincode: string) => {
    const { data } = await client.query({
      query: ADDRESS_BY_PINCODE_QUERY,
      variables: { pincode },
    });
    const place = data?.addressByPincode;
    return place?.__typename === 'AddressByPincodeSuccessResponse' ? place : null;
  };

  return (
    <LookupField
      {...props}
      isComplete={(text) => PIN_CODE.test(text)}
      ask={findPlace}
      askingText={t('activation.pinCodeLoading')}
      onFound={({ city, stateCode }) => {
        if (!stateCode) return;
        setFieldValue('businessRegisteredCity', city ?? '');
        setFieldValue('businessRegisteredState', stateCode);
        setFieldTouched('businessRegisteredState');
        trackStateFilled();
      }}
    />
  );
}
