/*
 * Edits a description as two texts: the raw one is kept here during typing, while the cleaned one
 * goes to the form at every change.
 */
import { useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { os } from '#/platform/os';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { cleanDescription } from './paymentLinkForm';

interface DescriptionFieldProps {
  description: string;
  onChange: (description: string) => void;
  onBlur: () => void;
}

/** Shows what is typed, blanks and all, and once it is left, what customers will read. */
export function DescriptionField({ description, onChange, onBlur }: DescriptionFieldProps) {
  const { t } = useTranslation();
  // `undefined` means that nobody is typing and the form's text is shown. Without this copy,
  // whatever `cleanDescription` takes out would vanish during typing.
  const [typed, setTyped] = useState<string>();
  return (
    <View padding={[0, 3]}>
      <TextInput
        multiline
        label={t('createPaymentLink.descriptionLabel')}
        placeholder={t('createPaymentLink.descriptionPlaceholder')}
        keyboardType={os === 'ios' ? 'ascii-capable' : 'visible-password'}
        value={typed ?? description}
        onChange={(text) => {
          setTyped(text);
          onChange(cleanDescription(text));
        }}
        onBlur={() => {
          // Dropping the raw text makes the field fall back to `description`, which already holds
          // the cleaned one.
          setTyped(undefined);
          onBlur();
        }}
        testID={testId('pl-create-description-input')}
      />
    </View>
  );
}
