/*
 * Joins the state of the merchant's GSTIN update to the shared changeable section. One hook
 * supplies the number, its status, the loading flag and the rejection message, and the section
 * turns the status into a notice. A request to change is reported and then handed to the caller,
 * while a reviewer's question is answered on a route of its own.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useGstinUpdate } from '#/features/accountUpdates/gstin/useGstinUpdate';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { NegativeBanner } from '#/shared/components/banners/NegativeBanner';
import { testId } from '#/shared/theme/testIds';
import { AccountFact } from './AccountFact';
import { ChangeableSection } from './ChangeableSection';

/**
 * The click tracker and the self-serve events both take this name, so the two reports of one
 * change agree on the screen.
 */
const screen = AppScreenNames.MY_ACCOUNT;
const track = createTracker(screen);

/** The tax numbers that stand on the company's invoices to the merchant. */
export function GstinDetails({ onChange }: { onChange: () => void }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { trackInitiatedEvent } = useSelfServeEvents(screen);
  const { gstin, gstinStatus, gstinStatusLoading, rejectionMessage } = useGstinUpdate();

  // Both reports go out before the caller takes over: the click with the status at that moment,
  // then the start of the update.
  const handleChange = () => {
    track('GSTIN Update Edit', 'Clicked', { gstinStatus });
    trackInitiatedEvent('GST Update');
    onChange();
  };

  // An empty number shows as '-', like a missing one. The second number comes from the build
  // configuration and is the same for each merchant.
  return (
    <ChangeableSection
      title={t('account.gstDetailsHeader')}
      status={gstinStatus}
      isLoading={gstinStatusLoading}
      onChange={handleChange}
      changeTestID={testId('gstin-update-btn')}
      reviewNotice={<NegativeBanner message={t('gstinUpdate.underReview')} />}
      questionText={t('account.ncGstinMessage')}
      onAnswer={() => navigate(RouteNames.GSTIN_UPDATE_NEEDS_CLARIFICATION)}
      rejectionMessage={rejectionMessage}
    >
      <AccountFact title={t('account.gstNumber')}>{gstin || '-'}</AccountFact>
      <AccountFact title={t('account.gstKestraneNumber')}>
        {buildConfig.KESTRANE_GST_NUMBER}
      </AccountFact>
    </ChangeableSection>
  );
}
