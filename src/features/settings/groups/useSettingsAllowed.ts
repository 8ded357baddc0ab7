import { useSyncExternalStore } from 'react';
import { useFeatureGates } from '#/core/gates/FeatureGate';
import { useUserRole } from '#/core/gates/useUserRole';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import {
  type FeatureConditionName,
  featureConditions,
  filterAllowedSettings,
} from './featureConditions';
import { settingsGroups } from './settingsGroups';

const remoteKeys = Object.values(featureConditions).map(({ remoteConfig }) => remoteConfig);

/** As one text, which changes only when a switch does. */
const readSwitches = () =>
  remoteKeys
    .filter((remoteKey) => RemoteConfig.getValue(remoteKey))
    .map(({ key }) => key)
    .join();

/** Which groups of settings the user may open, and which cards are in them. */
export function useSettingsAllowed() {
  const { role, merchantActivationStatus } = useUserRole();
  const isFeatureAllowed = useFeatureGates();
  const switchedOn = useSyncExternalStore(RemoteConfig.subscribe, readSwitches).split(',');
  const allowed = filterAllowedSettings({
    isFeatureAllowed,
    isSwitchedOn: ({ key }) => switchedOn.includes(key),
  });
  const isAllowed = (name: FeatureConditionName) => allowed.includes(name);

  return {
    isAllowed,
    settingsList: settingsGroups.filter((group) => group.featureConditions.some(isAllowed)),
    /** True until the user's role on the merchant is known. */
    settingsLoading: !role || merchantActivationStatus === undefined,
  };
}
