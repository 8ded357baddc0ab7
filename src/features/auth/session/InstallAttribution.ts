/*
 * Starts the attribution service and feeds it. The order in init matters: first the listener, then
 * the start, and the push token only once the start has succeeded. A failed start ends init
 * quietly, while a failed token is reported at a low rank. The user's email comes separately,
 * through setUserDetails.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { getAppsFlyerUserId } from '#/core/analytics/getAppsFlyerUserId';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { requestNotificationToken } from '#/core/push/pushRegistration';
import { buildConfig } from '#/platform/buildConfig';
import {
  attributeOpening,
  type InstallConversion,
  onAttributedLink,
  onInstallConversion,
  setAttributedEmail,
  setUninstallToken,
  startAttribution,
} from '#/platform/reports/attribution';

function reportInstall({ status, type, data }: InstallConversion) {
  // Depending on the phone, this is a boolean or a text.
  if (String(data.is_first_launch) !== 'true') return;
  // The data is spread last, so a status or type within it would replace the outer one.
  AnalyticsTracker.track({
    objectName: 'Install',
    actionName: 'Attributed',
    screen: AppScreenNames.HOME,
    properties: { status, type, ...data },
  });
}

/**
 * Handles its own failure, so init still resolves when the token can't be had.
 */
async function handOverPushToken() {
  try {
    const token = await requestNotificationToken();
    if (token) await setUninstallToken(token);
  } catch (error) {
    captureError(error, { rank: ErrorRank.P3, tags: { from: 'Analytics' } });
  }
}

/** Learns where installations come from, and whose they are. */
export const InstallAttribution = {
  async init() {
    // Registered before the start, so that a conversion told during it isn't missed.
    onInstallConversion(reportInstall);
    try {
      await startAttribution({ devKey: buildConfig.APPSFLYER_KEY, appId: buildConfig.IOS_APP_ID });
    } catch {
      return; // Unattributed installs are no reason to bother anyone.
    }
    await handOverPushToken();
  },

  setUserDetails({ email }: { email?: string | null }) {
    // A missing or empty email is not passed on, so it doesn't overwrite one set earlier.
    if (email) setAttributedEmail(email);
  },

  getAppsFlyerUserId,
  onDeeplinkDetect: onAttributedLink,
  handleExternalUrl: attributeOpening,
};
