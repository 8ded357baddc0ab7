/*
 * Shows an event's picture on Home, using what useEventDelight supplies. DateBasedWidget gets the
 * dates and the feature flag and decides with them whether the picture appears.
 */
import { Image, useWindowDimensions } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { testId } from '#/shared/theme/testIds';
import { DateBasedWidget } from './widgets/DateBasedWidget';
import { useEventDelight } from './widgets/useEventDelight';

/** The picture below the cards in the days of an event. */
export function EventBanner() {
  const { height } = useWindowDimensions();
  const { eventDelightData, eventDelightDateInterval } = useEventDelight();
  // The banner may be missing from the event's data; the empty object then leaves the asset
  // undefined, and nothing is rendered.
  const { eventType, asset } = eventDelightData.banner ?? {};
  if (!asset?.url) return null;

  // The picture's height follows the window: a height of 700 gives 200.
  return (
    <DateBasedWidget
      dates={eventDelightDateInterval}
      featureFlag={RemoteConfigKeys.FEATURE_ENABLE_EVENT_DELIGHT}
      screen={AppScreenNames.HOME}
      widgetType={eventType}
    >
      <Image
        aria-hidden
        source={{ uri: asset.url }}
        resizeMode="cover"
        style={{ width: '100%', height: height / 3.5, marginTop: 16 }}
        testID={testId('event-banner')}
      />
    </DateBasedWidget>
  );
}
