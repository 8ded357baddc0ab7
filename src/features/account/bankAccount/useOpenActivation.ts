/*
 * Picks the route for going on with the activation when the returned function is called.
 */
import { useSignupDetails } from '#/features/activation/record/useSignupDetails';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Leads to where the merchant goes on with the activation. */
export function useOpenActivation(milestone: string | null | undefined) {
  const { navigate } = useAppNavigation();
  const { signupCampaign } = useSignupDetails();

  return () => {
    // This campaign has its own route, whatever the milestone.
    if (signupCampaign === 'EASY_ONBOARDING') {
      navigate(RouteNames.ONBOARDING_WEBVIEW);
      return;
    }
    // A missing milestone, like one other than L1_COMPLETED, leads to the business overview.
    const tab = milestone === 'L1_COMPLETED' ? 'bankAndCompanyDetails' : 'businessOverview';
    navigate(RouteNames.ACTIVATION_TABS, { tab });
  };
}
