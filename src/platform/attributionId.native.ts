/*
 * Wraps the AppsFlyer kit's callback in a promise, asking anew on each call.
 */
import appsFlyer from 'react-native-appsflyer';

export function getAttributionId() {
  return new Promise<string>((resolve, reject) => {
    appsFlyer.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
  });
}
