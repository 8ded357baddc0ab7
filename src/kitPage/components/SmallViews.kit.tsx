/*
 * Gathers small shared views on one page and keeps state for those that answer to touch. The
 * buttons of the error view and the touchable words further down write to the same lastPress,
 * which is printed below those words. The tooltips share one string that tells which of them is
 * open. Importing the Error view hides the built-in Error class in this module, so new Error()
 * would not work here.
 */
import { useState } from 'react';
import { Info } from '#/quarl/icons/Info';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { TouchableText } from '#/shared/components/buttons/TouchableText';
import { Flag } from '#/shared/components/flag/Flag';
import { Hint } from '#/shared/components/Hint';
import { WhatsAppCheckbox } from '#/shared/components/inputs/WhatsAppCheckbox';
import { HideKeyboardOnTap } from '#/shared/components/pages/HideKeyboardOnTap';
import { Error } from '#/shared/components/placeholders/Error';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { Divider } from '#/shared/components/rows/Divider';
import { Divider as SurfaceDivider } from '#/shared/components/surface/Divider';
import Tooltip, { ToolTipContent } from '#/shared/components/Tooltip';
import { Example } from '../Example';

/**
 * The message is also the React key, the button's label for screen readers and the mark of the
 * open tooltip, so it has to be unique and not empty. Two equal messages would open together, and
 * an empty one would count as open from the start. The const assertion keeps placement as 'above'
 * or 'below' instead of a plain string.
 */
const TOOLTIPS = [
  { message: 'Short', placement: 'above' },
  {
    message: 'A text that is long enough to be broken into lines at the greatest width',
    placement: 'above',
  },
  { message: 'Stands below', placement: 'below' },
] as const;

/**
 * The field at the end sits in a padded, coloured view, which leaves ground beside it to tap.
 */
export default function SmallViews() {
  // Takes 'Retry', 'Report' or 'Terms'. It is empty until the first press, so nothing follows
  // "Last press:" before that.
  const [lastPress, setLastPress] = useState('');
  // Holds the message of the open tooltip, or an empty string when none is open. One string in
  // place of a flag for each lets at most one be visible: with 'Short' open, pressing the last
  // button sets 'Stands below', and the same render turns isVisible off for 'Short' and on for the
  // other. Hint takes no part in this.
  const [explained, setExplained] = useState('');
  // The checkbox is controlled from here, so its mark follows this value and starts out ticked.
  const [isWanted, setIsWanted] = useState(true);
  return (
    <>
      <Example title="Error" direction="column">
        <Error
          description="We couldn't fetch your payments"
          onRetry={() => setLastPress('Retry')}
          showErrorFeedback
          onReport={() => setLastPress('Report')}
        />
      </Example>
      <Example title="WhatsApp">
        <WhatsAppCheckbox checked={isWanted} onChange={setIsWanted} />
      </Example>
      <Example title="Spinner">
        <Spinner />
        <Spinner size="small" color="primary.900" />
      </Example>
      <Example title="Tooltips">
        {TOOLTIPS.map(({ message, placement }) => (
          <Tooltip
            key={message}
            isVisible={explained === message}
            onClose={() => setExplained('')}
            placement={placement}
            content={<ToolTipContent message={message} />}
          >
            <Button
              variant="tertiary"
              icon={Info}
              accessibilityLabel={message}
              onClick={() => setExplained(message)}
            />
          </Tooltip>
        ))}
        <Hint about="Balance" message="What the company owes the merchant" />
      </Example>
      <Example title="Dividers" direction="column">
        <Divider />
        <SurfaceDivider />
        <SurfaceDivider
          height="0px"
          borderWidth={1}
          borderColor="surface.border.normal.lowContrast"
          dashed
        />
        <View height={3} flexDirection="row" gap={1}>
          <Divider direction="vertical" color="shade.930" />
          <SurfaceDivider direction="vertical" />
        </View>
      </Example>
      <Example title="Flags">
        {['IN', 'MY', 'US', 'JP'].map((id) => (
          <Flag key={id} id={id} width={24} height={16} />
        ))}
      </Example>
      <Example title="Text to touch" direction="column">
        <Text>
          By going on you accept the{' '}
          <TouchableText color="primary.900" onPress={() => setLastPress('Terms')}>
            terms of use
          </TouchableText>{' '}
          of the company.
        </Text>
        <Text>Last press: {lastPress}</Text>
      </Example>
      <Example title="Tap beside the field to leave it" direction="column">
        <HideKeyboardOnTap>
          <View padding={2} backgroundColor="background.500">
            <TextInput label="Field" />
          </View>
        </HideKeyboardOnTap>
      </Example>
    </>
  );
}
