/*
 * Fills the form's `gstNumber` field, either from a picker with the GSTINs that the server returns
 * or from a text field below it. Both work on the same form field, so a pick and a typed number
 * replace each other. Whether the text field shows is worked out from the list, the value and a
 * local flag.
 */
import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { View } from 'react-native';
import { MERCHANT_GSTINS } from '#/features/activation/documents';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Picker } from '#/shared/forms/Picker';
import type { PickerOption } from '#/shared/forms/PickerSheet';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useFormField } from '#/shared/forms/useFormField';

const OTHERS: PickerOption = { value: 'others', label: 'Others' };

/** Offers the GSTINs that the server knows for the merchant, who can also type another one. */
export function GstinEntry({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  const { data } = useQuery(MERCHANT_GSTINS);
  const { box, input, value, errorText, change, leave } = useFormField('gstNumber');
  const [isOpen, setIsOpen] = useState(false);
  const [isOtherGstinSelected, setIsOtherGstinSelected] = useState(false);

  // The list is empty until the query has answered, and the picker then offers "Others" alone. The
  // test for `data` below keeps a value from being taken for a typed one during that time.
  const gstins = data?.merchantGstins ?? [];
  // A GSTIN that isn't on the list was typed, and stays editable.
  const isTyped = isOtherGstinSelected || Boolean(value && data && !gstins.includes(value));
  const known = value ? { value, label: value } : undefined;

  // Closing the picker without a pick leaves the field as well.
  const handleGstPickerClose = () => {
    setIsOpen(false);
    leave();
  };

  // Picking "Others" empties the field, and an empty value can't be told from one not yet given,
  // so only the flag keeps the text field in view until something is typed. Picking a listed GSTIN
  // clears the flag and hides the text field.
  const handleGstSuggestionSelect = (option: PickerOption) => {
    const isOther = option.value === OTHERS.value;
    setIsOtherGstinSelected(isOther);
    change(isOther ? '' : option.value);
    handleGstPickerClose();
  };

  return (
    <>
      <View ref={box}>
        <Picker
          ref={input}
          label={t('activation.gstLabel')}
          title={t('activation.selectGstinLabel')}
          errorText={isTyped ? undefined : errorText}
          disabled={disabled}
          visible={isOpen}
          data={[...gstins.map((gstin) => ({ value: gstin, label: gstin })), OTHERS]}
          selectedValue={isTyped ? OTHERS : known}
          onOpen={() => {
            dismissKeyboard();
            setIsOpen(true);
          }}
          onClose={handleGstPickerClose}
          onSelect={handleGstSuggestionSelect}
        />
      </View>
      {isTyped && (
        <TextField
          name="gstNumber"
          label={t('activation.gstLabel')}
          autoCapitalize="characters"
          edit={removeSeparators}
          disabled={disabled}
        />
      )}
    </>
  );
}
