import { useTranslation } from '#/i18n/i18n';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { testId } from '#/shared/theme/testIds';
import { EPOSContentContainer } from './EPOSContentContainer';

export function PaymentLinksDisabled() {
  const { t } = useTranslation();
  return (
    <EPOSContentContainer flex={1} justifyContent="center">
      <EmptyState
        picture="unavailable"
        title={t('paymentLinks.paymentLinkDisabledText')}
        description={t('paymentLinks.paymentLinkDisableTextWithoutSupportLink')}
        testID={testId('payment-links-disabled')}
      />
    </EPOSContentContainer>
  );
}
