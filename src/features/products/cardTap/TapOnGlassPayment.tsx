/*
 * Runs one screen in two modes, chosen by isTestPayment. In a test, the button moves the tap area
 * from top to middle to bottom and then opens the sheet on finding no card, which leads back to
 * the top. In a payment the area stays at the top, and the button opens the sheet that asks for a
 * contact; this contact and the amount from the route then become a payment link.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { toLowestAmountDenomination } from '#/core/formats/money';
import { describeCreatedLink, newLink } from '#/features/paymentLinks/create/newLink';
import { useTranslation } from '#/i18n/i18n';
import { IconButton } from '#/quarl/IconButton';
import { CloseIcon } from '#/quarl/icons/Close';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { DarkBackgroundContainer } from '#/shared/components/pages/DarkBackgroundContainer';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { ScreenFloor } from '#/shared/components/snackbar/ScreenFloor';
import { useLeaveQuestion } from '#/shared/forms/useLeaveQuestion';
import { useOrder } from '#/shared/orders/useOrder';
import { CardDetectBottomsheet } from './CardDetectBottomsheet';
import { CardTapContainer, CardTapPosition } from './CardTapContainer';
import { ExitModal } from './ExitModal';
import { type LinkContact, PaymentLinkCreateBottomSheet } from './PaymentLinkCreateBottomSheet';

/**
 * The order is the path of a test. advance finds its place by value, so no position may occur
 * twice.
 */
const POSITIONS = [CardTapPosition.TOP, CardTapPosition.MIDDLE, CardTapPosition.BOTTOM];
/**
 * The room under the button is the larger of this and the safe area: an inset of 0 gives 24, one
 * of 34 stays 34.
 */
const LEAST_BOTTOM_ROOM = 24;

/** Lets the customer tap a card, or finds out where on the phone that works. */
export function TapOnGlassPayment() {
  const { t } = useTranslation();
  const { bottom, top } = useSafeAreaInsets();
  const { goBack, replace } = useAppNavigation();
  const { params } = useAppRoute<'TapOnGlassPayment'>();
  const { isTestPayment, paymentAmount } = params;
  const [position, setPosition] = useState<CardTapPosition>(CardTapPosition.TOP);
  const [isCardMissing, setIsCardMissing] = useState(false);
  const [isSendingLink, setIsSendingLink] = useState(false);
  // With hasChanges fixed at true, leaving asks first even though nothing is typed on this screen.
  // The close button calls `leave`, and `question` drives the ExitModal.
  const { leave, question } = useLeaveQuestion({ hasChanges: true, onLeave: goBack });

  const creation = useOrder(newLink, {
    // The success screen takes this one's place, so going back from it doesn't lead to a payment
    // already turned into a link. A failure returns to the amount instead.
    onSuccess: (link) => replace(RouteNames.PAYMENT_LINK_CREATE_SUCCESS, describeCreatedLink(link)),
    onFailure: goBack,
  });

  const advance = () => {
    // Animates the next change of layout, so it has to come before the state is set.
    LayoutAnimation.easeInEaseOut();
    // From the middle, index 1, this finds the bottom at index 2. From the bottom it reads index
    // 3, which is undefined, and so the sheet opens instead of a further move.
    const next = POSITIONS[POSITIONS.indexOf(position) + 1];
    if (next) setPosition(next);
    else setIsCardMissing(true);
  };

  // Closing the sheet alone would leave the area at the bottom, and the next press would open the
  // sheet again.
  const startAgain = () => {
    setPosition(CardTapPosition.TOP);
    setIsCardMissing(false);
  };

  // The sheet calls this only with a contact that passed its checks, so none are repeated here.
  const handlePaymentLinkCreate = (customer: LinkContact) => {
    AnalyticsTracker.track({
      objectName: 'Bottom Sheet CTA',
      actionName: 'Clicked',
      screen: AppBottomSheetNames.PAYMENT_LINK_CREATE_BOTTOMSHEET,
      properties: { ctaLabel: t('tapOnGlass.createPaymentLinkBottomsheetPrimaryButtonText') },
    });
    // The route carries rupees and the request the smallest unit, so 19.99 is sent as 1999. The
    // one key in `customer` decides the channel: a phone number gives sms true and email false.
    creation.start({
      amount: {
        value: toLowestAmountDenomination(paymentAmount.value),
        currency: { code: 'INR' },
      },
      customer,
      notifyBy: { sms: 'phone' in customer, email: 'email' in customer },
    });
  };

  return (
    <DarkBackgroundContainer flex={1} style={{ paddingTop: top }}>
      <StatusBar barStyle="light-content" />
      <View
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        padding={[1, 1.5, 0, 3]}
      >
        <Text size="large" weight="bold" color="light.900" accessibilityRole="header">
          {`₹ ${isTestPayment ? 1 : paymentAmount.value} ${t('tapOnGlass.paymentCreateHeader')}`}
        </Text>
        <IconButton icon={CloseIcon} contrast="high" accessibilityLabel="Close" onClick={leave} />
      </View>
      <CardTapContainer position={position} />
      <View padding={[0, 3, `${Math.max(bottom, LEAST_BOTTOM_ROOM)}px`]}>
        <ScreenFloor />
        {isTestPayment ? (
          <Button size="large" block onClick={advance}>
            {t(
              position === CardTapPosition.BOTTOM
                ? 'tapOnGlass.cardPaymentSetupFailureButtonText'
                : 'tapOnGlass.cardPaymentSetupButtonText',
            )}
          </Button>
        ) : (
          <Button
            variant="tertiary"
            variantColor="light"
            size="large"
            block
            onClick={() => setIsSendingLink(true)}
          >
            {t('tapOnGlass.createPaymentLinkButtonText')}
          </Button>
        )}
      </View>
      <ExitModal
        visible={question.visible}
        handlePrimaryButtonClick={question.onStay}
        handleSecondaryButtonClick={question.onLeave}
      />
      <CardDetectBottomsheet visible={isCardMissing} handleClose={startAgain} />
      <PaymentLinkCreateBottomSheet
        visible={isSendingLink}
        loading={creation.isUnderWay}
        handlePaymentLinkCreate={handlePaymentLinkCreate}
      />
    </DarkBackgroundContainer>
  );
}
