/*
 * Connects the app to the phone's quick actions: one that started the app is read once through
 * `getLaunchAction`, later ones reach the listener. After a self-made restart the first is
 * withheld, as it was already followed.
 */
import { addListener, initial, setItems } from 'expo-quick-actions';
import { device } from '../device/device';
import { os } from '../os';
import type { QuickAction } from './quickActions';
import { isRestarted } from './restart.native';

const FIRST_ANDROID_WITH_QUICK_ACTIONS = 25;

/**
 * An iPhone passes whatever its version; Android passes from API level 25, so 24 answers false.
 */
export function supportsQuickActions() {
  return os === 'ios' || device.apiLevel >= FIRST_ANDROID_WITH_QUICK_ACTIONS;
}

export function setQuickActions(actions: QuickAction[]) {
  setItems(actions);
}

export async function getLaunchAction() {
  return isRestarted ? null : (initial?.id ?? null);
}

export function onQuickAction(listener: (id: string) => void) {
  const subscription = addListener(({ id }) => listener(id));
  return () => subscription.remove();
}
