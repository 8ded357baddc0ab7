import { Share } from 'react-native';
import ShareSheet from 'react-native-share';
import { os } from '../os';
import { showSystemWindow } from '../windows/systemWindow';

// On an iPhone, React Native's own sheet gives no answer once the person has chosen an app and
// gone back from it.
const openShareSheet = (message: string): Promise<unknown> =>
  os === 'ios' ? ShareSheet.open({ message }) : Share.share({ message });

export async function shareText(message: string) {
  await showSystemWindow(() => openShareSheet(message));
}
