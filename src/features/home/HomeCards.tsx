import { useQuery } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';
import { View } from '#/quarl/old/View';
import { FlatListShimmer } from '#/shared/components/FlatListShimmer';
import type { ActivationData } from '#/shared/homeWidgets/HomeWidgetProps';
import { testId } from '#/shared/theme/testIds';
import { WidgetRenderer } from './widgets/WidgetRenderer';

type HomeCardsProps = {
  header: ReactNode;
  onScroll: ScrollViewProps['onScroll'];
  activationData?: ActivationData;
  userRole: UserRolePaymentsEnum;
};

/** The header, and under it the cards that the server chose for this merchant. */
export function HomeCards({ header, onScroll, activationData, userRole }: HomeCardsProps) {
  const { data, loading } = useQuery(PAYMENTS_WIDGETS_QUERY);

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
      <View flex={1} backgroundColor="background.400">
        {loading ? (
          <FlatListShimmer count={5} type="widget" scrollEnabled={false} />
        ) : (
          <WidgetRenderer
            widgetData={data?.paymentsWidgets?.widgets}
            activationData={activationData}
            userRole={userRole}
            merchantEscalationDataLoading={false}
            isWidgetFallbackData={false}
          />
        )}
      </View>
    </ScrollView>
  );
}
