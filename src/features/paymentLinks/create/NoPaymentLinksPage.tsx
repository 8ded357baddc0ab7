/*
 * Shows a page with a translated header and the notice for disabled payment links, so there is
 * nothing to fill in. The header's back control calls goBack from the navigation hook; the page
 * takes no props and keeps no state.
 */
import { PaymentLinksDisabled } from '#/features/paymentLinks/sellerHome/PaymentLinksDisabled';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';

/** In place of the form, for a shop that can't make links. */
export function NoPaymentLinksPage() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header title={t('createPaymentLink.header')} onBack={goBack} />
      <PaymentLinksDisabled />
    </SafeAreaView>
  );
}
