/*
 * Passes attribution calls on to the AppsFlyer kit. Both listeners have to be set before
 * startAttribution, since the kit may deliver the conversion or a link as soon as it starts.
 */
import { getAPNSToken, getMessaging } from '@react-native-firebase/messaging';
import appsFlyer from 'react-native-appsflyer';
import { os } from '../os';
import type { AttributedLink, AttributionStart, InstallConversion } from './attribution';

/**
 * On an iPhone the kit holds its first report back for up to this long, so that it can include the
 * answer to the tracking question.
 */
const SECONDS_FOR_TRACKING_ANSWER = 10;
const NO_EMAIL_HASHING = 0;

const ignore = () => {};

export function onInstallConversion(listener: (conversion: InstallConversion) => void) {
  appsFlyer.onInstallConversionData(listener);
}

export function onAttributedLink(listener: (link: AttributedLink) => void) {
  appsFlyer.onDeepLink(listener);
}

export async function startAttribution({ devKey, appId }: AttributionStart) {
  await appsFlyer.initSdk({
    devKey,
    appId,
    isDebug: false,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: SECONDS_FOR_TRACKING_ANSWER,
  });
}

/** Apple, who tells of uninstalled apps, knows an iPhone by another token than Firebase does. */
export async function setUninstallToken(pushToken: string) {
  // Apple's token can be null while the device isn't registered with it; then nothing is sent.
  const token = os === 'ios' ? await getAPNSToken(getMessaging()) : pushToken;
  if (token) appsFlyer.updateServerUninstallToken(token, ignore);
}

export function setAttributedEmail(email: string) {
  appsFlyer.setUserEmails({ emails: [email], emailsCryptType: NO_EMAIL_HASHING }, ignore, ignore);
}

export function attributeOpening(url: string) {
  appsFlyer.performOnAppAttribution(url, ignore, ignore);
}

export function getAttributionId() {
  // Turns the kit's callback into a promise that rejects with the error it was given.
  return new Promise<string>((resolve, reject) => {
    appsFlyer.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
  });
}
