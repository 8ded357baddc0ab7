/*
 * Shows the activation cards of the home screen for fixed inputs: the pictures, a limit card for
 * each received amount, and a banner for each kind of UPI news. getLimitCard works out a card from
 * the amount and the limit, and ActivationCardView draws it.
 */
import { ActivationCardView } from '#/features/home/activationCard/ActivationCardView';
import { cardPictures, Picture } from '#/features/home/activationCard/cardPictures';
import { getLimitCard } from '#/features/home/activationCard/limitCards';
import { UPIOnboardingBanner } from '#/features/home/activationCard/UPIOnboardingBanner';
import { View } from '#/quarl/old/View';
import { Example } from '../Example';

const LIMIT = 15_000;
/**
 * Runs from nothing received to the limit itself: 0, about 28 percent, about 87 percent and 100
 * percent of 15,000. The amount is also the React key, so no two entries may share one.
 */
const RECEIVED = [
  [0, 'INR'],
  [4249, 'MYR'],
  [12_999, 'INR'],
  [LIMIT, 'INR'],
] as const;
/**
 * Pairs each kind of news with a matching status, so that the banner gets two props that agree.
 */
const NEWS = { pending: 'PENDING_SEEN', success: 'SUCCESS', failure: 'REJECTED' } as const;

const doNothing = () => {};

export default function ActivationCards() {
  return (
    <View>
      <Example title="Pictures" isDark>
        {cardPictures.map((name) => (
          <Picture key={name} name={name} />
        ))}
      </Example>
      <Example title="On the way to the limit" direction="column">
        {RECEIVED.map(([received, currency], index) => (
          <ActivationCardView
            key={received}
            card={getLimitCard({ received, limit: LIMIT })}
            currency={currency}
            upiStatus={{ activationStatus: 'INSTANTLY_ACTIVATED' }}
            widgetPosition={index + 1}
            onAction={doNothing}
          />
        ))}
      </Example>
      <Example title="News of UPI payments" direction="column">
        {(['pending', 'success', 'failure'] as const).map((news) => (
          <UPIOnboardingBanner
            key={news}
            news={news}
            status={{ activationStatus: 'ACTIVATED', terminalProcurementStatus: NEWS[news] }}
            onUpiCommunicationAcknowledge={doNothing}
          />
        ))}
      </Example>
    </View>
  );
}
