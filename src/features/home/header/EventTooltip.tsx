import { useWindowDimensions } from 'react-native';
import { useEventDelight } from '#/features/home/widgets/useEventDelight';
import { Close } from '#/quarl/icons/Close';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { testId } from '#/shared/theme/testIds';

/** Says what is celebrated. */
export function EventTooltip({ onClose }: { onClose: () => void }) {
  const { height } = useWindowDimensions();
  const { heading, subtitle } = useEventDelight().eventDelightData.tooltip ?? {};
  return (
    <View flexDirection="row" alignItems="flex-start" padding={0.5} minHeight={`${height / 10}px`}>
      <View flex={1} gap={1} testID={testId('event-tooltip')}>
        <Text size="small" weight="bold" color="light.900">
          {heading}
        </Text>
        <Text size="xsmall" color="light.900">
          {subtitle}
        </Text>
      </View>
      <TouchableIcon
        name={Close}
        size="small"
        fill="light.900"
        accessibilityLabel="Close"
        onClick={onClose}
        testID={testId('close-tooltip-button')}
      />
    </View>
  );
}
