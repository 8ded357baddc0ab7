import { AppScreenNames } from '#/core/analytics/screenNames';
import { useCompanyPage } from '#/features/settings/groups/useCompanyPage';
import { useTrackButton } from '#/features/settings/groups/useTrackButton';

const screen = AppScreenNames.BUSINESS_DETAILS_AND_GST_SETTINGS;

/** Counts a card's button under its name, and opens the page that it stands for. */
export function useDashboardButton(objectName: string, path: string, pageTitle: string) {
  const trackButton = useTrackButton(screen);
  const openPage = useCompanyPage(screen);
  return () => {
    trackButton(objectName);
    openPage(path, pageTitle);
  };
}
