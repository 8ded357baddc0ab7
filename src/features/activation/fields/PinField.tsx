import { useApolloClient } from '@apollo/client/react';
import { ADDRESS_BY_PINCODE_QUERY } from '#/graphql/activationFormDocuments';
import { useTranslation } from '#/i18n/i18n';
import { LookupField } from '#/shared/forms/LookupField';
import type { TextFieldProps } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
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
  const { setFieldValue, setFieldTouched, setFieldError } = useFormContext();

  const findPlace = async (pincode: string) => {
    const { data } = await client.query({
      query: ADDRESS_BY_PINCODE_QUERY,
      variables: { pincode },
    });
    return data?.addressByPincode;
  };

  return (
    <LookupField
      {...fieldProps}
      isComplete={(text) => PIN_CODE.test(text)}
      ask={findPlace}
      askingText={t('activation.pinCodeLoading')}
      onFound={(found) => {
        // Removes the error that a press on the form's button has set while the lookup was under
        // way.
        setFieldError(fieldProps.name, undefined);
        if (found.__typename !== 'AddressByPincodeSuccessResponse' || !found.stateCode) return;
        setFieldValue(`business${place}City`, found.city ?? '');
        setFieldValue(`business${place}State`, found.stateCode);
        setFieldTouched(`business${place}State`);
        onStateFilled?.();
      }}
    />
  );
}
