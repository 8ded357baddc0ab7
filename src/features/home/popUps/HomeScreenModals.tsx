import type { ActivationData } from '#/shared/homeWidgets/HomeWidgetProps';

export type HomeScreenModalsProps = {
  /** Missing until it has loaded. */
  activationData?: ActivationData;
};

/** What opens over the home screen by itself. */
export default function HomeScreenModals(_props: HomeScreenModalsProps) {
  return null;
}
