import { getApps } from '@react-native-firebase/app';
import { sendErrorReport } from './errorReports';

/** A phone build without the company's Firebase files does without its services, and one report says so. */
export const hasFirebase = getApps().length > 0;

if (!hasFirebase) sendErrorReport('This build has no Firebase files', { level: 'warning' });
