/*
 * Draws a card of translated questions and answers about settlements, one accordion each. A static
 * table pairs a question's number with the guide its answer links to: the number completes the
 * translation keys of title and answer, the guide gives the link its label and path. Pressing a
 * link joins the website's base URL and that path, reports the click, then navigates to the web
 * view route with the result.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import {
  INSTANT_SETTLEMENT_GUIDE_URL,
  PAYMENT_GUIDE_URL,
  SETTLEMENT_GUIDE_DASHBOARD_URL,
  SETTLEMENT_GUIDE_URL,
} from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { Heading } from '#/quarl/Heading';
import { Link } from '#/quarl/Link';
import { Text } from '#/quarl/Text';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';
import { Card } from './Card';
import { SettlementDetailsAccordion } from './SettlementDetailsAccordion';
import { trackDetails } from './trackDetails';

/**
 * `label` completes a key of the group "settlements", and `path` is what follows the website's
 * base URL. `as const` keeps the label a literal, so the key built from it can be typed as a
 * literal too.
 */
const settlementsGuide = { label: 'settlementGuide', path: SETTLEMENT_GUIDE_URL } as const;
const paymentsGuide = { label: 'PaymentsGuide', path: PAYMENT_GUIDE_URL } as const;
const instantGuide = {
  label: 'InstantSettlementsGuide',
  path: INSTANT_SETTLEMENT_GUIDE_URL,
} as const;
const breakupGuide = {
  label: 'SettlementsBreakupGuide',
  path: SETTLEMENT_GUIDE_DASHBOARD_URL,
} as const;

/** The texts of a question carry its number. */
const settlementFaqItems = [
  { number: 1, guide: settlementsGuide },
  { number: 2, guide: paymentsGuide },
  { number: 3, guide: settlementsGuide },
  { number: 4, guide: settlementsGuide },
  { number: 5, guide: instantGuide },
  { number: 6, guide: instantGuide },
  { number: 7, guide: breakupGuide },
  { number: 8, guide: undefined },
  { number: 9, guide: settlementsGuide },
] as const;

export function SettlementFAQs() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // While this is empty no answer gets a link, so `openGuide` can't run with half a URL; the texts
  // show all the same. Question 8 has no guide and so stays without a link in either case.
  const websiteUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.WEBSITE_URL);

  const openGuide = (path: string) => {
    // Joined as they are, with no slash put between them: base and path must already fit together.
    const url = `${websiteUrl}${path}`;
    trackDetails('Settlement FAQ Link', 'Clicked', { url });
    navigate(RouteNames.WEBVIEW, {
      url,
      title: t('settlements.faqs'),
      from: AppScreenNames.SETTLEMENT_DETAILS,
      headerConfig: { isTitleFixed: true, isUrlVisible: false, isVisible: true },
    });
  };

  return (
    <Card>
      <Box padding="spacing.5">
        <Heading>{t('settlements.faqs')}</Heading>
      </Box>
      {settlementFaqItems.map(({ number, guide }) => (
        <Box key={number}>
          <Divider />
          <SettlementDetailsAccordion
            title={t(`settlements.query${number}`)}
            size="small"
            defaultExpanded={number === 1}
          >
            <Box gap="spacing.2" padding={['spacing.0', 'spacing.5', 'spacing.5']}>
              <Text size="small" type="subtle">
                {t(`settlements.description${number}`)}
              </Text>
              {guide && Boolean(websiteUrl) && (
                <Link
                  size="small"
                  onClick={() => openGuide(guide.path)}
                  testID={testId('terms-of-service-button')}
                >
                  {t(`settlements.${guide.label}`)}
                </Link>
              )}
            </Box>
          </SettlementDetailsAccordion>
        </Box>
      ))}
    </Card>
  );
}
