import type { ApolloCache } from '@apollo/client/cache';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';
import type { Widget } from '#/shared/homeWidgets/HomeWidgetProps';

/** Changes what the cache knows of the home screen's cards, so that every screen shows it at once. */
export function changeWidgets(cache: ApolloCache, change: (widget: Widget) => Widget) {
  cache.updateQuery(
    { query: PAYMENTS_WIDGETS_QUERY },
    (answer) =>
      answer?.paymentsWidgets && {
        ...answer,
        paymentsWidgets: {
          ...answer.paymentsWidgets,
          widgets: answer.paymentsWidgets.widgets.map(change),
        },
      },
  );
}
