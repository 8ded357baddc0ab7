/*
 * Shows the logo and the app's version at the foot of the settings, and copies the version when
 * pressed. The version starts as the one the device reports and gains the label of a running
 * update once that is known. What is copied is the same string that is shown, without the word
 * "Version" and the build number.
 */
import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { device } from '#/platform/device/device';
import { getRunningUpdate } from '#/platform/lifecycle/updates';
import { copyText } from '#/platform/otherApps/clipboard';
import { Success } from '#/quarl/icons/Success';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { testId } from '#/shared/theme/testIds';
import { KestraneLogoIcon } from './KestraneLogoIcon';

/** The version, with the label of an update that has come since, as "4.8.1-v3". */
function useVersion() {
  const [updateLabel, setUpdateLabel] = useState<string>();
  useEffect(() => {
    // Runs once on mount. A failed lookup is ignored and leaves the plain version, as does an
    // update without a label.
    getRunningUpdate().then(
      (update) => setUpdateLabel(update?.label),
      () => {},
    );
  }, []);
  return updateLabel ? `${device.appVersion}-${updateLabel}` : device.appVersion;
}

/** What merchants tell the company's support about the app that they have. */
export function AppVersion() {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const ring = useFocusRing();
  const version = useVersion();

  // Passed as the success handler of copyText, so the message doesn't appear when copying fails.
  const confirm = () =>
    show({ variant: 'positive', icon: Success, title: t('settings.versionDetailsCopy') });

  // The row is at least 24 high and takes touches 12 beyond each edge, which makes a target of 48
  // for such small text.
  return (
    <View alignItems="center" gap={0.5} padding={[4, 0, 6]}>
      <KestraneLogoIcon />
      <Pressable
        accessibilityRole="button"
        hitSlop={12}
        onPress={() => copyText(version).then(confirm, () => {})}
        style={[{ justifyContent: 'center', minHeight: 24 }, ring]}
        testID={testId('version-info-button')}
      >
        <Text size="xxsmall" color="shade.960">
          {`Version ${version}(${device.buildNumber})`}
        </Text>
      </Pressable>
    </View>
  );
}
