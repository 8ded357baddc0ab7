/*
 * Builds the two guides of the assistant, each an image banner filled with foldable questions.
 * Answer takes translation keys and turns them into words itself, while openDocumentation is
 * handed a key and translates it for the page title. The first guide adds a list of ways to
 * integrate, drawn from a constant table, and a button to the full documentation; the second
 * consists of questions alone.
 */
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { Link } from '#/quarl/icons/Link';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { Collapsible } from './Collapsible';
import { IntegrationSection } from './IntegrationSection';
import { useDocumentation } from './useDocumentation';

/**
 * as const keeps the titles literal, so the compiler can check them against TextKey when they go
 * to openDocumentation. testName doubles as the React key and has to stay unique in the list. Each
 * path starts with a slash because it is appended directly to the website's address.
 */
const INTEGRATIONS = [
  {
    title: 'paymentGateway.webIntegration',
    description: 'paymentGateway.ourStandardCheckoutLibrary',
    path: '/docs/payment-gateway/web-integration/standard/',
    testName: 'web-integration-card',
  },
  {
    title: 'paymentGateway.mobileIntegration',
    description: 'paymentGateway.youCanUseThePlugins',
    path: '/docs/payment-gateway/android-integration/standard/',
    testName: 'mobile-integration-card',
  },
  {
    title: 'paymentGateway.eCommercePlugins',
    description: 'paymentGateway.youCanUseThePluginsFor',
    path: '/docs/payment-gateway/ecommerce-plugins/',
    testName: 'ecommerce-plugins-card',
  },
  {
    title: 'paymentGateway.serverIntegration',
    description: 'paymentGateway.byUsingKestranePayment',
    path: '/docs/payment-gateway/server-integration/',
    testName: 'server-integrations-card',
  },
] as const;

/** The lines of some texts fit one width only, and leave single words on any other. */
const joinLines = (text: string) => text.replaceAll('\n', ' ');

/**
 * Both are keys, not finished texts; Answer translates them at render.
 */
type AnswerProps = { question: TextKey; answer: TextKey; defaultExpanded?: boolean };

function Answer({ question, answer, defaultExpanded }: AnswerProps) {
  const { t } = useTranslation();
  return (
    <Collapsible title={t(question)} defaultExpanded={defaultExpanded}>
      <Text size="xsmall">{t(answer)}</Text>
    </Collapsible>
  );
}

function GuideTitle() {
  const { t } = useTranslation();
  return (
    <View padding={[2, 0, 1.5]}>
      <Text weight="bold" accessibilityRole="header">
        {t('paymentGateway.getStartedGuide')}
      </Text>
    </View>
  );
}

/** The guide for merchants with a website or an app. */
export function PaymentGatewayGuide() {
  // Two things start open here: the banner and the answer about generating API keys. The subtitle
  // goes through joinLines, so a line break in the translation becomes a space and the text wraps
  // to the width at hand.
  const { t } = useTranslation();
  // One function serves the four cards and the button; it takes a title key and a path, and
  // reports the press before it opens the page.
  const openDocumentation = useDocumentation();
  return (
    <Collapsible.ImageBanner
      image="integrationBanner"
      title={t('paymentGateway.integrationCardHeader')}
      subTitle={joinLines(t('paymentGateway.integratePaymentGatewayDescription'))}
      defaultExpanded
    >
      <GuideTitle />
      <Answer
        question="paymentGateway.whatIsPaymentGateway"
        answer="paymentGateway.paymentGatewayDescription"
      />
      <Answer
        question="paymentGateway.stepsToIntegratePaymentGateway"
        answer="paymentGateway.stepsToIntegratePaymentGatewayDescription"
      />
      <Answer
        question="paymentGateway.generateApiKeys"
        answer="paymentGateway.generateApiKeysDescription"
        defaultExpanded
      />
      <Collapsible
        title={t('paymentGateway.typesOfIntegration')}
        testID={testId('integration-card-toggle')}
      >
        <View gap={1}>
          {INTEGRATIONS.map(({ title, description, path, testName }) => (
            <IntegrationSection
              key={testName}
              title={t(title)}
              description={t(description)}
              onPress={() => openDocumentation(title, path)}
              testID={testId(testName)}
            />
          ))}
        </View>
      </Collapsible>
      <Button
        variant="tertiary"
        size="small"
        block
        icon={Link}
        onClick={() => openDocumentation('paymentGateway.paymentGateway', '/payment-gateway/')}
        testID={testId('view-complete-guide-button')}
      >
        {t('paymentGateway.viewCompleteGuide')}
      </Button>
    </Collapsible.ImageBanner>
  );
}

/** The guide for merchants without a website or an app. */
export function PaymentLinkGuide() {
  // Neither this banner nor its answers ask to be open at first, unlike the banner of the other
  // guide.
  const { t } = useTranslation();
  return (
    <Collapsible.ImageBanner
      image="linkBanner"
      title={t('paymentGateway.accessPayments')}
      subTitle={joinLines(t('paymentGateway.createAndShareUnlimited'))}
    >
      <GuideTitle />
      <Answer
        question="paymentGateway.whatIsPaymentLink"
        answer="paymentGateway.whatIsPaymentLinkDescription"
      />
      <Answer
        question="paymentGateway.howWillCustomer"
        answer="paymentGateway.howWillCustomerDescription"
      />
      <Answer
        question="paymentGateway.howCreateAPaymentLink"
        answer="paymentGateway.howCreatePaymentLinkDescription"
      />
    </Collapsible.ImageBanner>
  );
}
