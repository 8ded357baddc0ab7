/*
 * Turns the error code in the route params into a title, an explanation and an icon, and reports
 * that they were seen. The verification screen puts this one in its own place, so going back from
 * the header or the footer skips the verification and lands on the form. The texts come as
 * translation keys and are translated while rendering.
 */
import { useEffect, useEffectEvent } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';
import { getErrorDataFromCode } from './bankAccountErrors';

const track = createTracker(AppScreenNames.BANK_ACCOUNT_UPDATE_ERROR);

/** Says why the bank has refused an account. Both ways out lead back to what was typed. */
export function BankAccountUpdateError() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { params } = useAppRoute<'BankAccountUpdateError'>();
  // Missing params or an unknown code don't break the screen: both show the texts of KC03.
  const { title, subTitle, Icon } = getErrorDataFromCode(params?.errorCode);

  // An effect event reads the current title without making it a dependency, so the effect below
  // can keep its empty list and report on mount alone. What it reports is the translation key,
  // such as bankAccountUpdate.accountBlockedTitle for KC05, which stays the same in every
  // language.
  const trackView = useEffectEvent(() =>
    track('Bank Account Input Error Screen', 'Viewed', { errorMessage: title }),
  );
  useEffect(() => {
    trackView();
  }, []);

  return (
    <SafeAreaView color="background.200">
      <StatusBar />
      <Header
        title={t('bankAccountUpdate.headerTitle')}
        testID={testId('bank-account-update-header')}
        onBack={goBack}
        backTestID={testId('bank-account-update-back-icon')}
      />
      <PageScrollView>
        <View padding={3} gap={2} alignItems="flex-start">
          <Icon />
          <Text size="xlarge" weight="bold" accessibilityRole="header">
            {t(title)}
          </Text>
          <Text color="shade.960">{t(subTitle)}</Text>
        </View>
      </PageScrollView>
      <ScreenFooter>
        <Button
          size="large"
          block
          onClick={goBack}
          testID={testId('bank-account-update-footer-button')}
        >
          {t('bankAccountUpdate.updateErrorFooterCTA')}
        </Button>
      </ScreenFooter>
    </SafeAreaView>
  );
}
