import { Fragment } from 'react';
import { TouchableOpacity } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { ActionList } from '#/quarl/ActionList';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Divider } from '#/shared/components/rows/Divider';
import { testId } from '#/shared/theme/testIds';
import type { SettingsGroup } from './settingsGroups';
import { useTrackButton } from './useTrackButton';

/** Leads to each group of settings. */
export function ProductsSection({ settingsList }: { settingsList: readonly SettingsGroup[] }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const trackButton = useTrackButton(AppScreenNames.SETTINGS_V2);
  const ring = useFocusRing('inside');

  const handleNavigation = ({ title, navigateTo }: SettingsGroup) => {
    navigate(navigateTo);
    trackButton(t(title));
  };

  return (
    <ActionList>
      {settingsList.map((group, index) => (
        <Fragment key={group.id}>
          {index > 0 && (
            <View margin={[0, 2, 0, 6]}>
              <Divider color="shade.920" />
            </View>
          )}
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.7}
            onPress={() => handleNavigation(group)}
            style={ring}
            testID={testId(`${group.id}-click`)}
          >
            <View
              flexDirection="row"
              alignItems="center"
              gap="10px"
              padding={[1.5, 2, 1.5, '14px']}
            >
              <group.icon />
              <View flex={1}>
                <Text size="large" weight="bold">
                  {t(group.title)}
                </Text>
                <Text size="small" color="shade.960">
                  {t(group.subTitle)}
                </Text>
              </View>
              <ChevronRight />
            </View>
          </TouchableOpacity>
        </Fragment>
      ))}
    </ActionList>
  );
}
