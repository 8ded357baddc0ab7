import { useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { SearchContext } from '#/shared/lists/SearchContext';
import { PaymentLinksList } from './PaymentLinksList';
import { PaymentLinksSearch } from './PaymentLinksSearch';
import { trackPaymentLinks } from './trackPaymentLinks';

export function PaymentLinks() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const [isSearching, setIsSearching] = useState(false);
  const Content = isSearching ? PaymentLinksSearch : PaymentLinksList;

  const handleSearchVisibility = (action: 'show' | 'hide') => {
    setIsSearching(action === 'show');
    trackPaymentLinks('Search', 'Clicked');
  };

  const handleBack = () => {
    trackPaymentLinks('Back', 'Clicked');
    goBack();
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header title={t('paymentLinks.title')} onBack={handleBack} />
      <SearchContext value={{ isSearching, handleSearchVisibility }}>
        <Content />
      </SearchContext>
    </SafeAreaView>
  );
}
