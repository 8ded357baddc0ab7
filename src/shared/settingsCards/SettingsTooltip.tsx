import { Pressable } from 'react-native';
import { Info } from '#/quarl/icons/Info';
import { useFocusRing } from '#/quarl/useFocusRing';
import Tooltip, { ToolTipContent } from '#/shared/components/Tooltip';
import { testId } from '#/shared/theme/testIds';

type SettingsTooltipProps = {
  message: string;
  isVisible: boolean;
  onPress: () => void;
  onClose: () => void;
};

/** Explains a row of a settings card. */
export function SettingsTooltip({ message, isVisible, onPress, onClose }: SettingsTooltipProps) {
  const ring = useFocusRing();
  return (
    <Tooltip isVisible={isVisible} onClose={onClose} content={<ToolTipContent message={message} />}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={message}
        hitSlop={14}
        onPress={onPress}
        style={ring}
        testID={testId('tooltip-preview-button')}
      >
        <Info size="small" fill="shade.960" />
      </Pressable>
    </Tooltip>
  );
}
