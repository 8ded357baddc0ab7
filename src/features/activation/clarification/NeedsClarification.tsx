import { useWindowDimensions } from 'react-native';
import { useActivation } from '#/features/activation/record/useActivation';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error } from '#/shared/components/placeholders/Error';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { testId } from '#/shared/theme/testIds';
import { ClarificationForm } from './ClarificationForm';
import { trackClick } from './trackClick';

/** Where merchants answer what a reviewer still has to know before their account is activated. */
export function NeedsClarification() {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const { goBack } = useAppNavigation();
  const { activationData: record, isRefreshing, error, reload } = useActivation();
  const hasFailed = record === null || Boolean(error);

  const handleHeaderBackButtonClick = () => {
    trackClick('Back');
    goBack();
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={t('needsClarification.headerTitle')}
        hasShadow={false}
        onBack={handleHeaderBackButtonClick}
        backTestID={testId('needs-clarification-back-button')}
        testID={testId('needs-clarification-header')}
      />
      {record && <ClarificationForm record={record} isRefreshing={isRefreshing} />}
      {!record && !hasFailed && <Shimmer width={width} height={height} />}
      {!record && hasFailed && <Error description={t('error.subHeading')} onRetry={reload} />}
    </SafeAreaView>
  );
}
