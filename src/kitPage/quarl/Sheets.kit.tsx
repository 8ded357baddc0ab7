/*
 * Shows a bottom sheet in use, as a small language picker. The button opens it, a chosen item is
 * stored and shown beside the button, and the sheet closes. The keyboard test goes through this
 * path by the button's words and the name Hindi.
 */
import { useState } from 'react';
import { ActionList, ActionListItem, ActionListSection } from '#/quarl/ActionList';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
} from '#/quarl/BottomSheet';
import { Button } from '#/quarl/Button';
import { Text } from '#/quarl/Text';
import { Example } from '../Example';

export default function Sheets() {
  const [isOpen, setIsOpen] = useState(false);
  const [language, setLanguage] = useState('English');
  // Shared by dismissing, Done and choosing. It leaves the language alone, as a choice has already
  // been stored by the time Done could be pressed.
  const close = () => setIsOpen(false);
  // Receives the item's value, which here equals its title. Choosing "Hindi" stores it and closes
  // the sheet in one render, and at the next opening Hindi is the selected item.
  const choose = (value: string) => {
    setLanguage(value);
    close();
  };

  return (
    <Example title="Bottom sheet">
      <Button onClick={() => setIsOpen(true)}>Choose a language</Button>
      <Text>{language}</Text>
      <BottomSheet isOpen={isOpen} onDismiss={close}>
        <BottomSheetHeader title="Language" subtitle="For receipts and messages" />
        <BottomSheetBody>
          <ActionList surfaceLevel={2}>
            <ActionListSection>
              {['English', 'Hindi', 'Malay'].map((name) => (
                <ActionListItem
                  key={name}
                  title={name}
                  value={name}
                  isSelected={name === language}
                  onClick={choose}
                />
              ))}
            </ActionListSection>
          </ActionList>
        </BottomSheetBody>
        <BottomSheetFooter>
          <Button isFullWidth onClick={close}>
            Done
          </Button>
        </BottomSheetFooter>
      </BottomSheet>
    </Example>
  );
}
