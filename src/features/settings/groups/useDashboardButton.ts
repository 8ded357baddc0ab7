import type { AppScreenName } from '#/core/analytics/screenNames';
import { useCompanyPage } from './useCompanyPage';
import { useTrackButton } from './useTrackButton';

type DashboardButton = {
  /** What analytics calls the button. */
  objectName: string;
  properties?: Record<string, unknown>;
  /** Of the page on the dashboard. */
  path: string;
  title: string;
};

/** Counts a card's button under its name, and opens the page that it stands for. */
export function useDashboardButton(screen: AppScreenName, button: DashboardButton) {
  const { objectName, properties, path, title } = button;
  const trackButton = useTrackButton(screen);
  const openPage = useCompanyPage(screen);
  return () => {
    trackButton(objectName, 'Clicked', properties);
    openPage(path, title);
  };
}
