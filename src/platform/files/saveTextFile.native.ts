import { Directory, File, Paths } from 'expo-file-system';
import { PermissionsAndroid } from 'react-native';
import ShareSheet from 'react-native-share';
import { os } from '../os';
import { showSystemWindow } from '../windows/systemWindow';

const ANDROID_DOWNLOADS = 'file:///storage/emulated/0/Download';

/** Some versions of Android want to be asked; whether the file can be written shows when it is. */
async function askForStorage() {
  const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
  const isGranted = await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE);
  if (!isGranted) await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
}

async function saveToDownloads(name: string, text: string) {
  await askForStorage().catch(() => {});
  // Android answers for a file in a public folder only once the folder has made it.
  new Directory(ANDROID_DOWNLOADS).createFile(name, 'text/csv').write(text);
}

/** An iPhone has the person choose the place, and the app keeps no copy. */
async function saveToFiles(name: string, text: string) {
  const file = new File(Paths.cache, name);
  file.write(text);
  try {
    await showSystemWindow(() => ShareSheet.open({ url: file.uri, saveToFiles: true }));
  } finally {
    file.delete();
  }
}

export const saveTextFile = os === 'ios' ? saveToFiles : saveToDownloads;
