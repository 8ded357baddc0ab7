/*
 * Waits until a link to the activation forms and the activation record are both there, then opens
 * the web onboarding or the right tab of the forms, depending on the signup campaign. If the
 * campaign turns up later, the forms already opened are replaced by the web page.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSignupDetails } from '#/features/activation/record/useSignupDetails';
import type { ActivationData } from '#/graphql/ActivationData';
import { navigationRef } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useHomeRoute } from './useHomeRoute';

/** Follows a link to the activation forms once the record tells at which of them to go on. */
export function useActivationLink(activationData: ActivationData | undefined) {
  const { navigate, replace } = useAppNavigation();
  const { linkedRoute, forgetLinkedRoute } = useHomeRoute();
  const signsUpOnWeb = useSignupDetails().signupCampaign === 'EASY_ONBOARDING';
  const hasOpenedForms = useRef(false);
  const isFollowed = linkedRoute === RouteNames.ACTIVATION_TABS && Boolean(activationData);

  // As an effect event it reads the latest campaign and milestone, yet a change in them doesn't
  // follow the link again.
  const openActivation = useEffectEvent(() => {
    forgetLinkedRoute();
    if (signsUpOnWeb) return navigate(RouteNames.ONBOARDING_WEBVIEW);
    hasOpenedForms.current = true;
    const isL1Completed = activationData?.activation?.milestone === 'L1_COMPLETED';
    const tab = isL1Completed ? 'bankAndCompanyDetails' : 'businessOverview';
    navigate(RouteNames.ACTIVATION_TABS, { tab });
  });

  useEffect(() => {
    if (isFollowed) openActivation();
  }, [isFollowed]);

  // The campaign may become known only after the forms have opened.
  const correctPage = useEffectEvent(() => {
    // The ref stays true after the forms are left, so the current route is checked too, lest
    // another screen be replaced.
    const isOnForms = navigationRef.getCurrentRoute()?.name === RouteNames.ACTIVATION_TABS;
    if (hasOpenedForms.current && isOnForms) replace(RouteNames.ONBOARDING_WEBVIEW);
  });

  useEffect(() => {
    if (signsUpOnWeb) correctPage();
  }, [signsUpOnWeb]);
}
