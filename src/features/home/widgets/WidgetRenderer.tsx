import { InAppUpdateWidget } from '#/features/storeUpdates/InAppUpdateWidget';
import { SectionBoundary } from '#/shared/components/placeholders/SectionBoundary';
import type { HomeWidgetProps, Widget } from '#/shared/homeWidgets/HomeWidgetProps';
import { widgetRendererMap } from './widgetRendererMap';

type WidgetRendererProps = Omit<HomeWidgetProps, 'widgetData' | 'widgetPosition'> & {
  widgetData: readonly (Widget | null)[] | null | undefined;
};

/** The cards in their order. One that fails leaves the others standing. */
export function WidgetRenderer({ widgetData, ...cardProps }: WidgetRendererProps) {
  return (
    <>
      {widgetData?.map((widget, index) => {
        if (!widget?.type) return null;
        const Card = widgetRendererMap[widget.type];
        return (
          Card && (
            <SectionBoundary key={`${index}-${widget.type}`} name={widget.type}>
              <Card {...cardProps} widgetData={widget} widgetPosition={index + 1} />
            </SectionBoundary>
          )
        );
      })}
      <InAppUpdateWidget />
    </>
  );
}
