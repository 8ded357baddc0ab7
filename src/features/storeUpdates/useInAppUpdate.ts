import { os } from '#/platform/os';
import { useAppStoreUpdate } from './useAppStoreUpdate';
import { usePlayStoreUpdate } from './usePlayStoreUpdate';

/** A newer build that the user can take while the app is in use. */
export const useInAppUpdate = os === 'ios' ? useAppStoreUpdate : usePlayStoreUpdate;
