import { type ReactNode, use, useState } from 'react';
import { Pressable, useWindowDimensions } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { DateBasedWidget } from '#/features/home/widgets/DateBasedWidget';
import { useEventDelight } from '#/features/home/widgets/useEventDelight';
import { VectorAnimation } from '#/platform/motion/VectorAnimation';
import { useFocusRing } from '#/quarl/useFocusRing';
import Tooltip from '#/shared/components/Tooltip';
import { testId } from '#/shared/theme/testIds';
import { EventTooltip } from './EventTooltip';
import { StyledHeaderLogoContainer } from './Logo';
import { loadAnimation } from './remoteAnimation';

type EventLogoProps = {
  /** Of the animation. */
  url: string;
  /** The merchant's logo, which is shown if the animation can't be played. */
  children: ReactNode;
};

/** Replaces the merchant's logo during an event. It moves while its tooltip is open. */
export function EventLogo({ url, children }: EventLogoProps) {
  const animation = use(loadAnimation(url));
  const { eventDelightData, eventDelightDateInterval } = useEventDelight();
  const { width } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  const ring = useFocusRing();
  const type = eventDelightData.header?.eventType;

  if (!animation) return children;

  const trackTooltip = (actionName: string) =>
    AnalyticsTracker.track({
      objectName: 'Event Tooltip',
      actionName,
      screen: AppScreenNames.HOME,
      properties: { type },
    });

  const handleEventLogoPress = () => {
    setIsOpen(true);
    trackTooltip('Opened');
  };

  const handleEventTooltipClose = () => {
    setIsOpen(false);
    trackTooltip('Closed');
  };

  return (
    <DateBasedWidget
      dates={eventDelightDateInterval}
      featureFlag={RemoteConfigKeys.FEATURE_ENABLE_EVENT_DELIGHT}
      screen={AppScreenNames.HOME}
      widgetType={type}
    >
      <Tooltip
        isVisible={isOpen}
        onClose={handleEventTooltipClose}
        onBubblePress={handleEventTooltipClose}
        content={<EventTooltip onClose={handleEventTooltipClose} />}
        spotlight={
          <StyledHeaderLogoContainer>
            <VectorAnimation animation={animation} loops />
          </StyledHeaderLogoContainer>
        }
        placement="below"
        maxWidth={width / 1.5}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={eventDelightData.tooltip?.heading}
          onPress={handleEventLogoPress}
          style={[{ borderRadius: 50 }, ring]}
          testID={testId('pressable-logo')}
        >
          <StyledHeaderLogoContainer testID={testId('event-logo-lottie')}>
            <VectorAnimation animation={animation} plays={false} />
          </StyledHeaderLogoContainer>
        </Pressable>
      </Tooltip>
    </DateBasedWidget>
  );
}
