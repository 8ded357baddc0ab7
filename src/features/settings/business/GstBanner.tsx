/*
 * Picks a message for the status of a GSTIN request, shows it as a banner and reports that it was
 * displayed. Display and event hang on the same message, so a status without one gives neither.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import type { GstStatusEnum } from '#/features/accountUpdates/gstin/gstStatus';
import { useTrackButton } from '#/features/settings/groups/useTrackButton';
import { useTranslation } from '#/i18n/i18n';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';

type GstBannerProps = {
  status: GstStatusEnum | undefined;
  /** Empty when the reviewer gave no reason. */
  rejectionMessage: string;
};

/** Tells what has come of the merchant's wish for another GSTIN. */
export function GstBanner({ status, rejectionMessage }: GstBannerProps) {
  const { t } = useTranslation();
  const trackButton = useTrackButton(AppScreenNames.BUSINESS_DETAILS_AND_GST_SETTINGS);

  // An empty text means no banner. That holds for a verified or missing number, and for a refusal
  // without a reason.
  const messages = {
    UNDER_REVIEW: t('businessDetailsAndGstSettings.yourGstUpdateRequest'),
    NEEDS_CLARIFICATION: t('account.ncGstinMessage'),
    REJECTED: rejectionMessage,
    VERIFIED: '',
    NOT_ADDED: '',
  };
  const message = status && messages[status];
  const shownStatus = message ? status : undefined;

  // The effect event sees the latest trackButton without making it a dependency; otherwise a new
  // function could report the same banner again.
  const trackDisplay = useEffectEvent((reason: GstStatusEnum) =>
    trackButton('GST Verification Banner', 'Displayed', { reason }),
  );
  // Reports when the shown status changes, not on each render. A refusal whose reason arrives late
  // is reported once the reason is there.
  useEffect(() => {
    if (shownStatus) trackDisplay(shownStatus);
  }, [shownStatus]);

  if (!message) return null;
  const variant = status === 'UNDER_REVIEW' ? 'WARNING' : 'ERROR';
  return <SettingsItemCard.Banner variant={variant} title={message} />;
}
