import { Share } from 'react-native';

export async function shareText(message: string) {
  const { action } = await Share.share({ message });
  if (action === Share.dismissedAction) throw new Error('Nothing was shared');
}
