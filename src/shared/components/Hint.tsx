import { useState } from 'react';
import { Info } from '#/quarl/icons/Info';
import { Button } from '#/quarl/old/Button';
import Tooltip, { ToolTipContent } from './Tooltip';

interface HintProps {
  /** What it explains, for those who can't see the place. */
  about: string;
  message: string;
  testID?: string;
}

/** Explains the text before it. */
export function Hint({ about, message, testID }: HintProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Tooltip
      isVisible={isOpen}
      onClose={() => setIsOpen(false)}
      content={<ToolTipContent message={message} />}
      // The button is larger than its icon, and must neither raise its row nor end short of it.
      parentStyle={{ marginVertical: -8, marginRight: -10 }}
    >
      <Button
        variant="tertiary"
        size="small"
        icon={Info}
        accessibilityLabel={about}
        onClick={() => setIsOpen(true)}
        testID={testID}
      />
    </Tooltip>
  );
}
