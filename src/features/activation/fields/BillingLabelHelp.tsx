import { useTranslation } from 'react-i18next';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { trackOnForm } from '#/features/activation/formEvents';
import { useFaqPage } from '#/features/activation/useFaqPage';
import { Link } from '#/quarl/old/Link';
import { View } from '#/quarl/old/View';

export function BillingLabelHelp() {
  const { t } = useTranslation();
  const openFaqPage = useFaqPage(AppScreenNames.ACTIVATION_FORM);

  const open = () => {
    trackOnForm('Billing Label FAQ', 'Clicked');
    openFaqPage('What is Billing Label');
  };

  return (
    <View alignItems="flex-start">
      <Link size="xsmall" onClick={open}>
        {t('activation.whatIsBillingLabel')}
      </Link>
    </View>
  );
}
