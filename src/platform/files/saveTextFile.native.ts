import { Directory, File, Paths } from 'expo-file-system';
import { PermissionsAndroid } from 'react-native';
import ShareSheet from 'react-native-share';
import { os } from '../os';
import { showSystemWindow } from '../windows/systemWindow';

const MOST_COPIES = 20;
const REFUSED = 'ERR_INVALID_PERMISSION';
const ANDROID_DOWNLOADS = 'file:///storage/emulated/0/Download';

/** Some versions of Android want to be asked; whether the file can be written shows when it is. */
async function askForStorage() {
  const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
  const isGranted = await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE);
  if (!isGranted) await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
}

function writeDownload(name: string, text: string, copy = 0) {
  const freeName = copy ? name.replace(/(?=\.\w+$)/, ` (${copy})`) : name;
  try {
    // Android answers for a file in a public folder only once the folder has made it.
    new Directory(ANDROID_DOWNLOADS).createFile(freeName, 'text/csv').write(text);
  } catch (error) {
    // What the app wrote before it was installed anew belongs to nobody, and keeps its name.
    if ((error as { code?: string }).code !== REFUSED || copy === MOST_COPIES) throw error;
    writeDownload(name, text, copy + 1);
  }
}

async function saveToDownloads(name: string, text: string) {
  await askForStorage().catch(() => {});
  writeDownload(name, text);
  return true;
}

/**
 * An iPhone has the person choose the place, and the app keeps no copy. The sheet for files alone
 * wouldn't tell when it is swiped away.
 */
async function saveByShareSheet(name: string, text: string) {
  const file = new File(Paths.cache, name);
  file.write(text);
  try {
    const { success } = await showSystemWindow(() =>
      ShareSheet.open({ url: file.uri, failOnCancel: false }),
    );
    return success;
  } finally {
    file.delete();
  }
}

export const saveTextFile = os === 'ios' ? saveByShareSheet : saveToDownloads;
