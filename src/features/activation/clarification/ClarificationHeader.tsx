/*
 * Renders the page's title and back button, for the form as well as for its loading and error
 * states.
 */
import { useTranslation } from '#/i18n/i18n';
import { Header } from '#/shared/components/headers/Header';
import { testId } from '#/shared/theme/testIds';
import { trackClick } from './trackClick';

export function ClarificationHeader({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  return (
    <Header
      title={t('needsClarification.headerTitle')}
      hasShadow={false}
      onBack={() => {
        // Reported before `onBack`, which may merely open the leave question, so a click counts
        // even if the merchant then stays.
        trackClick('Back');
        onBack();
      }}
      backTestID={testId('needs-clarification-back-button')}
      testID={testId('needs-clarification-header')}
    />
  );
}
