import { Directory, File, Paths } from 'expo-file-system';
import { PermissionsAndroid } from 'react-native';
import { os } from '../os';

const ANDROID_DOWNLOADS = 'file:///storage/emulated/0/Download';

/** Some versions of Android want to be asked; whether the file can be written shows when it is. */
async function askForStorage() {
  const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
  const isGranted = await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE);
  if (!isGranted) await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
}

export async function saveTextFile(name: string, text: string) {
  if (os === 'ios') {
    new File(Paths.document, name).write(text);
    return;
  }
  await askForStorage().catch(() => {});
  // Android answers for a file in a public folder only once the folder has made it.
  new Directory(ANDROID_DOWNLOADS).createFile(name, 'text/csv').write(text);
}
