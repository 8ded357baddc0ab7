/*
 * Lays out the assistant screen: a header, a scrolling column with the two guides and a link to
 * the knowledge base, a floating help button and a button for API keys. The scroll view reports
 * its movement to useHelpScroll, whose buttonExpanded then goes to the help button. The knowledge
 * base opens through useDocumentation, which also tracks the press, so the screen itself tracks
 * just the way back.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { ActionList, ActionListItem } from '#/quarl/ActionList';
import { ArrowRightIcon } from '#/quarl/icons/ArrowRight';
import { InfoIcon } from '#/quarl/icons/Info';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';
import { Section } from '#/shared/components/detailsView/Section';
import { Header } from '#/shared/components/headers/Header';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';
import { ApiKeyButton } from './ApiKeyButton';
import { PaymentGatewayGuide, PaymentLinkGuide } from './Guides';
import { useDocumentation } from './useDocumentation';

/**
 * Used for the Back event and for the help button, so both name the same screen.
 */
const SCREEN = AppScreenNames.ASSIST;
/** For the help button, which floats over the guide. */
const HELP_ROOM = 88;

/** Tells merchants how to take payments on their own website or app. */
export function KestraneAssist() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { onScroll, buttonExpanded } = useHelpScroll();
  const openDocumentation = useDocumentation();

  // The event is sent before goBack, while this screen is still the one shown.
  const handleBack = () => {
    AnalyticsTracker.track({ objectName: 'Back', actionName: 'Clicked', screen: SCREEN });
    goBack();
  };

  // HelpWidget is a sibling of the scroll view, so it stays in place while the guide moves; the 88
  // of padding at the end lets the last entry be scrolled clear of it. The list item hands its
  // value, "/docs/", to onClick as the path.
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={t('paymentGateway.kestraneAssist')}
        onBack={handleBack}
        backTestID={testId('payment-gateway-go-back-button')}
      />
      <View flex={1} backgroundColor="background.400">
        <PageScrollView
          onScroll={onScroll}
          contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: HELP_ROOM }}
        >
          <Section.Header>{t('paymentGateway.getFamiliar')}</Section.Header>
          <View gap={2}>
            <PaymentGatewayGuide />
            <PaymentLinkGuide />
          </View>
          <Section.Header>{t('paymentGateway.stillHavingTrouble')}</Section.Header>
          <ActionList>
            <ActionListItem
              title={t('paymentGateway.visitKnowledgeBase')}
              value="/docs/"
              onClick={(path) => openDocumentation('paymentGateway.knowledgeBase', path)}
              leading={<InfoIcon />}
              trailing={<ArrowRightIcon />}
            />
          </ActionList>
        </PageScrollView>
        <HelpWidget screen={SCREEN} expand={buttonExpanded} />
      </View>
      <ApiKeyButton />
    </SafeAreaView>
  );
}
