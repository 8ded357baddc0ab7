/*
 * Shows one refund from the route's params alone, without a query, so it displays the refund as it
 * was when its row was pressed. The refund's speed becomes a label and an optional note, and the
 * note also goes into the view event. That view is reported on mounting, together with the success
 * of the 'Refund Details Fetched' event that RefundRow starts before it navigates here.
 */
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { getDetailsDisplayDateFormat } from '#/core/formats/dates';
import { useTranslation } from '#/i18n/i18n';
import { hapticVibrate } from '#/platform/device/haptics';
import { copyText } from '#/platform/otherApps/clipboard';
import { Copy } from '#/quarl/icons/Copy';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { DetailsViewContainer } from '#/shared/components/detailsView/DetailsViewContainer';
import { NotesRow } from '#/shared/components/detailsView/NotesRow';
import { Section } from '#/shared/components/detailsView/Section';
import { getRefundSpeed } from './refundSpeed';

/**
 * Shared by track and the self-serve events, so that both name the same screen.
 */
const screen = AppScreenNames.REFUND_DETAILS;

function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen, properties });
}

export function PaymentRefundDetails() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { trackSuccessEvent } = useSelfServeEvents(screen);
  // RefundRow passes the whole refund and the payment's id; any other way into this screen has to
  // supply both.
  const { refund, paymentId } = useAppRoute<'PaymentRefundDetails'>().params;
  const speed = getRefundSpeed(refund.speed);
  // Stays falsy when the speed has no note: the view event then reports an empty text, and the
  // content below the label is left out.
  const speedNote = speed.note && t(speed.note);

  // As an effect event it can read the current speedNote while the effect below keeps an empty
  // dependency list, so a re-render doesn't report a second view.
  const trackView = useEffectEvent(() => {
    track('Refund ID', 'Viewed', { refundSpeed: speedNote ?? '' });
    trackSuccessEvent('Refund Details Fetched');
  });
  useEffect(() => {
    trackView();
  }, []);

  const copyRefundId = (refundID: string) => {
    track('Copy Refund ID', 'Clicked', { refundID });
    // Vibrates only once the copy has succeeded. A failed copy is swallowed, so it causes no
    // unhandled rejection.
    copyText(refundID).then(hapticVibrate, () => {});
  };

  const handleBackButtonClick = () => {
    track('Back', 'Clicked');
    goBack();
  };

  return (
    <DetailsViewContainer
      title="Refund Amount"
      amount={refund.amount}
      status={refund.status ?? undefined}
      onBackClick={handleBackButtonClick}
    >
      <Section>
        <Section.List>
          <Section.ListItem>
            <Section.ListItem.Title>{t('detailsView.refundId')}</Section.ListItem.Title>
            <Section.ListItem.SubTitle icon={Copy} onIconClick={copyRefundId}>
              {refund.id}
            </Section.ListItem.SubTitle>
          </Section.ListItem>
          <Section.ListItem>
            <Section.ListItem.Title>{t('detailsView.paymentId')}</Section.ListItem.Title>
            <Section.ListItem.SubTitle>{paymentId}</Section.ListItem.SubTitle>
          </Section.ListItem>
          <Section.ListItem>
            <Section.ListItem.Title>{t('detailsView.createdOn')}</Section.ListItem.Title>
            <Section.ListItem.SubTitle>
              {getDetailsDisplayDateFormat(refund.createdAt ?? '')}
            </Section.ListItem.SubTitle>
          </Section.ListItem>
          <NotesRow notes={refund.notes} />
          <Section.ListItem>
            <Section.ListItem.Title>{t('detailsView.refundSpeed')}</Section.ListItem.Title>
            <Section.ListItem.SubTitle>{t(speed.label)}</Section.ListItem.SubTitle>
            {speedNote && <Section.ListItem.Content>{speedNote}</Section.ListItem.Content>}
          </Section.ListItem>
        </Section.List>
      </Section>
    </DetailsViewContainer>
  );
}
