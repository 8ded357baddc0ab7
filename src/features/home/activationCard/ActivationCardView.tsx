/*
 * Draws an activation card that has been chosen elsewhere, and reports when it is shown or
 * pressed. The card object holds text keys, pictures and perhaps an action. The keys become text
 * with the amount and currency put in, and a press goes back to the parent through onAction, so
 * what an action does isn't decided here.
 */
import { useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getCurrencySign, replaceRupee } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import type { ActivationCard, CardAction } from './activationCard';
import { BusinessNotSupportedContent } from './BusinessNotSupportedContent';
import { Picture } from './cardPictures';
import { OnboardingCardFooter, OnboardingInfoWidget } from './OnboardingInfoWidget';
import { UPIOnboardingLine, type UpiStatus } from './UPIOnboardingBanner';

function track(actionName: string, properties: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName: 'Onboarding Card',
    actionName,
    screen: AppScreenNames.HOME,
    properties,
  });
}

/**
 * The dot's top margin sets it beside the first line of the text, also when the text wraps.
 */
function Point({ text }: { text: string }) {
  return (
    <View flexDirection="row" gap={1}>
      <View
        width="6px"
        height="6px"
        margin={['7px', 0, 0]}
        backgroundColor="tone.950"
        style={{ borderRadius: 3 }}
      />
      <Text size="small" color="tone.950" style={{ flex: 1 }}>
        {text}
      </Text>
    </View>
  );
}

type ActivationCardViewProps = {
  card: ActivationCard;
  /** Of the merchant's limit. */
  currency: string;
  upiStatus: UpiStatus;
  widgetPosition: number;
  onAction: (action: CardAction) => void;
};

export function ActivationCardView(props: ActivationCardViewProps) {
  const { card, currency, upiStatus, widgetPosition, onAction } = props;
  const { action, limitUse, upiNews } = card;
  const { t } = useTranslation();
  const sign = getCurrencySign(currency);
  // Puts the card's amount into the translated text first and adapts the currency afterwards. The
  // amount is compared with undefined so that 0 is still filled in.
  const write = (key: TextKey) => {
    const text = constructTranslatedSentence(
      t(key),
      card.amount === undefined ? [] : [card.amount],
    );
    return replaceRupee(text, currency);
  };
  // Names the card in both events, even when the card has a heading of its own that is drawn
  // instead.
  const title = write(card.title);
  // Goes through t alone, so a footer's text can't hold the card's amount.
  const footer = card.footer && t(card.footer);

  // The title is the finished text, so a new amount in it or another language counts as a new
  // display.
  useEffect(() => track('Displayed', { title, widgetPosition }), [title, widgetPosition]);

  // The action comes as an argument because a card may have none. In that case onClick below is
  // undefined too, and the card can't be pressed.
  const press = (chosen: CardAction) => {
    if (card.isPressCounted) track('Clicked', { title, widgetPosition, ctaLabel: footer });
    onAction(chosen);
  };

  // With a limit in use, the heading is a small title over the two figures, and the share fills
  // the bar: 3000 received of 15000 gives 0.2, a bar 20% wide. Above the limit the share passes 1,
  // but the bar stops at full width. The arrow is left out for 'acknowledge', which leads to no
  // other screen.
  return (
    <OnboardingInfoWidget
      heading={
        limitUse ? (
          <>
            <Text size="xsmall" weight="bold" color="white.900" letterSpacing={0.4}>
              {title}
            </Text>
            <Text weight="bold" color="white.900">
              {`${sign}${limitUse.received}/${sign}${limitUse.limit}`}
            </Text>
          </>
        ) : (
          write(card.heading ?? card.title)
        )
      }
      topIndicatorStrip={card.strip}
      usedShare={limitUse && limitUse.received / limitUse.limit}
      logo={card.picture && <Picture name={card.picture} />}
      topLogo={card.topPicture && <Picture name={card.topPicture} />}
      footer={
        footer && <OnboardingCardFooter title={footer} showArrow={action !== 'acknowledge'} />
      }
      onClick={action && (() => press(action))}
    >
      {card.text && (
        <Text size="small" color="tone.950">
          {write(card.text)}
        </Text>
      )}
      {card.isNotSupported && <BusinessNotSupportedContent />}
      {card.points?.map((point) => (
        <Point key={point} text={t(point)} />
      ))}
      {upiNews && <UPIOnboardingLine news={upiNews} status={upiStatus} />}
    </OnboardingInfoWidget>
  );
}
