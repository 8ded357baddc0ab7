/*
 * Turns the server's list of cards into components by looking up each type in a map, keeps the
 * order received, and ends with the card for app updates.
 */
import { InAppUpdateWidget } from '#/features/storeUpdates/InAppUpdateWidget';
import { SectionBoundary } from '#/shared/components/placeholders/SectionBoundary';
import type { HomeWidgetProps, Widget } from '#/shared/homeWidgets/HomeWidgetProps';
import { UnknownCard } from './UnknownCard';
import { widgetRendererMap } from './widgetRendererMap';

type WidgetRendererProps = Omit<HomeWidgetProps, 'widgetData' | 'widgetPosition'> & {
  widgetData: readonly (Widget | null)[] | null | undefined;
};

/** The cards in their order. One that fails leaves the others standing. */
export function WidgetRenderer({ widgetData, ...cardProps }: WidgetRendererProps) {
  return (
    <>
      {widgetData?.map((widget, index) => {
        if (!widget) return null;
        const { __typename: name, type } = widget;
        // A type mapped to null, such as SETTLEMENTS, has a key and passes this check; it then
        // draws nothing.
        if (!type || !(type in widgetRendererMap)) return <UnknownCard key={name} name={name} />;
        const Card = widgetRendererMap[type];
        // Positions count entries that draw nothing too: after a null first entry, the next card
        // gets 2. The index in the key keeps two cards of one type apart.
        return (
          Card && (
            <SectionBoundary key={`${index}-${type}`} name={type}>
              <Card {...cardProps} widgetData={widget} widgetPosition={index + 1} />
            </SectionBoundary>
          )
        );
      })}
      <InAppUpdateWidget />
    </>
  );
}
