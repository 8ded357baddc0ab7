/*
 * Puts an info icon inside a tooltip that keeps no state here: a press only calls onPress, and the
 * message shows once the owner passes isVisible as true.
 */
import { Info } from '#/quarl/icons/Info';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import Tooltip, { ToolTipContent } from '#/shared/components/Tooltip';
import { testId } from '#/shared/theme/testIds';

type SettingsTooltipProps = {
  /**
   * Is the icon's accessibility label as well, so it can be heard, and the button found by it,
   * while the tooltip is closed.
   */
  message: string;
  isVisible: boolean;
  onPress: () => void;
  onClose: () => void;
};

/** Explains a row of a settings card. */
export function SettingsTooltip({ message, isVisible, onPress, onClose }: SettingsTooltipProps) {
  return (
    <Tooltip isVisible={isVisible} onClose={onClose} content={<ToolTipContent message={message} />}>
      <TouchableIcon
        name={Info}
        size="small"
        fill="shade.960"
        accessibilityLabel={message}
        onClick={onPress}
        testID={testId('tooltip-preview-button')}
      />
    </Tooltip>
  );
}
