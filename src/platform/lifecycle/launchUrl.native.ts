/*
 * Answers null after a restart the app made itself, so that its launch link isn't followed twice.
 */
import { Linking } from 'react-native';
import { isRestarted } from './restart.native';

export async function takeLaunchUrl() {
  return isRestarted ? null : Linking.getInitialURL();
}
