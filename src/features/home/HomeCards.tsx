/*
 * Scrolls the header together with the cards below it. The list of cards comes from useWidgets:
 * five shimmers are drawn while it loads, and if it ends without a list, one is made from the role
 * and the activation data. The merchant's data isn't fetched here but passed through to the
 * renderer.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useUserRole } from '#/core/gates/useUserRole';
import { View } from '#/quarl/old/View';
import { HomeCardShimmer } from '#/shared/homeWidgets/HomeCardShimmer';
import type { HomeWidgetProps } from '#/shared/homeWidgets/HomeWidgetProps';
import { widgetFallbackData } from '#/shared/homeWidgets/widgetFallbackData';
import { testId } from '#/shared/theme/testIds';
import { EventBanner } from './EventBanner';
import { useHomeRoute } from './useHomeRoute';
import { useWidgets } from './useWidgets';
import { reportUnknown } from './widgets/reportUnknown';
import { WidgetRenderer } from './widgets/WidgetRenderer';

/**
 * Picked from the widgets' own props, so that the rest object can be spread into WidgetRenderer as
 * it is. A field added here reaches the renderer without further code.
 */
type HomeCardsProps = Pick<
  HomeWidgetProps,
  | 'activationData'
  | 'activationDataLoading'
  | 'merchantEscalationData'
  | 'merchantEscalationDataLoading'
> & {
  header: ReactNode;
  onScroll: ScrollViewProps['onScroll'];
};

/** The header, and under it the cards that the server chose for this merchant. */
export function HomeCards({ header, onScroll, ...merchant }: HomeCardsProps) {
  const { role, merchantActivationStatus } = useUserRole();
  const { updatedPaymentHandleSlug } = useHomeRoute();
  const { activationData } = merchant;
  // The activation data may not have come yet, and then the status given here is undefined.
  const { widgets, isLoading } = useWidgets({
    status: activationData?.activation?.status,
    onAnswer: reportUnknown,
  });

  // The fallback is used only when widgets is null or undefined, since an empty array passes both
  // ?? and the ! test as an answer. The throttle limits onScroll to about one call in 50 ms, and
  // flexGrow lets the background fill the screen when the cards are few.
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={50}
      onScroll={onScroll}
      contentContainerStyle={{ flexGrow: 1 }}
      testID={testId('home-scroll-view')}
    >
      {header}
      {/* The room below lets the last card come out from under the help button. */}
      <View flex={1} backgroundColor="background.400" padding={[0, 0, 8]}>
        {isLoading ? (
          Array.from({ length: 5 }, (_, index) => <HomeCardShimmer key={index} />)
        ) : (
          <>
            <WidgetRenderer
              {...merchant}
              widgetData={
                widgets ?? widgetFallbackData(role, merchantActivationStatus, activationData)
              }
              isWidgetFallbackData={!widgets}
              updatedPaymentHandleSlug={updatedPaymentHandleSlug}
            />
            <EventBanner />
          </>
        )}
      </View>
    </ScrollView>
  );
}
