/*
 * Puts a list of proofs into the shared `Picker`. Only the open state of the sheet is kept here;
 * the selected proof belongs to the parent, which hears of a new one through `onSelect`.
 */
import { useState } from 'react';
import { useActivationCard } from '#/features/activation/fields/ActivationCard';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Picker } from '#/shared/forms/Picker';
import type { PickerOption } from '#/shared/forms/PickerSheet';

type ProofPickerProps<Proof> = {
  proofs: readonly Proof[];
  selected: Proof;
  onSelect: (proof: Proof) => void;
  /** Of the sheet. */
  title?: string;
  testID?: string;
};

/** Lets the merchant choose a document, unless a reviewer has asked for a certain one. */
export function ProofPicker<Proof extends PickerOption>(props: ProofPickerProps<Proof>) {
  const { proofs, selected, onSelect, title, testID } = props;
  const { t } = useTranslation();
  // Comes from the surrounding `ActivationCard` and not from a prop. Even an empty object disables
  // the picker, since the test below is for undefined.
  const { clarificationFields } = useActivationCard();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Picker
      label={t('activation.chooseProofType')}
      title={title ?? t('activation.selectProofType')}
      disabled={clarificationFields !== undefined}
      testID={testID}
      visible={isOpen}
      data={proofs}
      selectedValue={selected}
      onOpen={() => {
        dismissKeyboard();
        setIsOpen(true);
      }}
      onClose={() => setIsOpen(false)}
      onSelect={(proof) => {
        // `visible` is controlled from here, so a pick has to close the sheet itself.
        setIsOpen(false);
        onSelect(proof);
      }}
    />
  );
}
