/*
 * Draws a link that opens the FAQ page on billing labels and tracks the click.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { trackOnForm } from '#/features/activation/formEvents';
import { useFaqPage } from '#/features/activation/useFaqPage';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { LinkButton } from '#/shared/components/buttons/LinkButton';

export function BillingLabelHelp() {
  const { t } = useTranslation();
  const openFaqPage = useFaqPage(AppScreenNames.ACTIVATION_FORM);

  // The question passed to `openFaqPage` is fixed English text, while the link's own label is
  // translated, so the two can differ.
  const open = () => {
    trackOnForm('Billing Label FAQ', 'Clicked');
    openFaqPage('What is Billing Label');
  };

  return (
    <View flexDirection="row">
      <LinkButton variant="link" size="small" onClick={open}>
        {t('activation.whatIsBillingLabel')}
      </LinkButton>
    </View>
  );
}
