import { useTranslation } from 'react-i18next';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FAQ_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { trackOnForm } from '#/features/activation/formEvents';
import { Link } from '#/quarl/old/Link';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

export function BillingLabelHelp() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const knowledgeBaseUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.KNOWLEDGE_BASE);

  const open = () => {
    trackOnForm('Billing Label FAQ', 'Clicked');
    navigate(RouteNames.WEBVIEW, {
      url: `${knowledgeBaseUrl}${FAQ_URL}`,
      title: 'What is Billing Label',
      from: AppScreenNames.ACTIVATION_FORM,
    });
  };

  return (
    <View alignItems="flex-start">
      <Link size="xsmall" onClick={open}>
        {t('activation.whatIsBillingLabel')}
      </Link>
    </View>
  );
}
