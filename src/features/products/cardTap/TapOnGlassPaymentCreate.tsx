/*
 * Asks for an amount and passes it on, with the mode, to the screen where the card is tapped. In a
 * test the amount is set to 1 and the field locked; otherwise it starts empty and the button waits
 * for input. The white card with the field floats over the lower edge of the dark banner, so
 * banner height, card offset and the padding of the scrolled content have to fit together.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/i18n/i18n';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { IconButton } from '#/quarl/IconButton';
import { CloseIcon } from '#/quarl/icons/Close';
import { Info } from '#/quarl/icons/Info';
import { NightBackground } from '#/quarl/NightBackground';
import { Button } from '#/quarl/old/Button';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { FLOATING_SHADOW } from '#/quarl/themes';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { AmountInput } from '#/shared/components/inputs/AmountInput';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { useLeaveQuestion } from '#/shared/forms/useLeaveQuestion';
import { ExitModal } from './ExitModal';
import { NfcReaderIcon } from './NfcReaderIcon';

/**
 * The banner's part of the window's height: 300 of 800.
 */
const BANNER_SHARE = 0.375;
/**
 * Half of the card's least height. Under a banner of 300 the card starts at 300 - 40 = 260 and
 * reaches 340, half above the edge and half below.
 */
const HALF_CARD = 40;

/** Asks how much the customer's card is to pay; a test always takes one rupee. */
export function TapOnGlassPaymentCreate() {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { goBack, navigate } = useAppNavigation();
  const { params } = useAppRoute<'TapOnGlassPaymentCreate'>();
  // Opened without params, the screen runs as a test, so a real payment has to be asked for with
  // an explicit false.
  const isTestPayment = params?.isTestPayment ?? true;
  // Kept as text, since an empty field must differ from any number; the button is disabled on
  // exactly that empty text.
  const [amount, setAmount] = useState(isTestPayment ? '1' : '');
  // The question comes up in both modes, even before an amount is entered, because hasChanges
  // doesn't look at the field.
  const { leave, question } = useLeaveQuestion({ hasChanges: true, onLeave: goBack });
  // Follows the window, so the banner and the card that hangs on it move together when the phone
  // is turned.
  const bannerHeight = height * BANNER_SHARE;

  // An empty text would parse to NaN, which the disabled button keeps out. The value goes on in
  // rupees, and the next screen converts it. With navigate this screen stays underneath and keeps
  // its amount, which the merchant finds again when creating a link fails.
  const handleNext = () =>
    navigate(RouteNames.TAP_ON_GLASS_PAYMENT, {
      isTestPayment,
      paymentAmount: { value: Number.parseFloat(amount), currency: { code: 'INR' } },
    });

  return (
    <View flex={1} backgroundColor="background.200">
      <StatusBar barStyle="light-content" />
      <View height={`${bannerHeight}px`}>
        <NightBackground />
        <View
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          padding={[`${top + 16}px`, 1.5, 0, 3]}
        >
          <Text size="large" weight="bold" color="light.900" accessibilityRole="header">
            {t(
              isTestPayment
                ? 'tapOnGlass.testPaymentCreateHeader'
                : 'tapOnGlass.paymentCreateHeader',
            )}
          </Text>
          <IconButton icon={CloseIcon} contrast="high" accessibilityLabel="Close" onClick={leave} />
        </View>
      </View>
      <Card isOnPaper style={[styles.card, { top: bannerHeight - HALF_CARD }]}>
        <Text size="xxlarge" color="shade.950">
          ₹
        </Text>
        <View flex={1}>
          <AmountInput
            value={amount}
            onChange={setAmount}
            disabled={isTestPayment}
            accessibilityLabel={t('tapOnGlass.amountInputPlaceholder')}
          />
        </View>
      </Card>
      <AboveKeyboard>
        <ScrollView contentContainerStyle={styles.content}>
          <View flex={1}>
            {isTestPayment && <Text color="shade.960">{t('tapOnGlass.testPaymentHelpText')}</Text>}
          </View>
          <View flexDirection="row" alignItems="center" gap={1}>
            <Info size="large" fill="neutral.900" />
            <View flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" gap={0.5}>
              <Text>{t('tapOnGlass.nfcReaderHelpText1')}</Text>
              <NfcReaderIcon />
              <Text>{t('tapOnGlass.nfcReaderHelpText2')}</Text>
            </View>
          </View>
        </ScrollView>
        <ScreenFooter>
          <Button size="large" block disabled={amount === ''} onClick={handleNext}>
            {t(
              isTestPayment
                ? 'tapOnGlass.paymentCreateButtonText'
                : 'tapOnGlass.testPaymentCreateButtonText',
            )}
          </Button>
        </ScreenFooter>
      </AboveKeyboard>
      <ExitModal
        visible={question.visible}
        handlePrimaryButtonClick={question.onStay}
        handleSecondaryButtonClick={question.onLeave}
      />
    </View>
  );
}

/**
 * The card is taken out of the flow, so the content has to make room for it: its padding of 40 +
 * 24 clears the lower half of a card 80 high and leaves a gap of 24. The card's `top` is set where
 * it is drawn, as it depends on the window, and zIndex lifts it above the siblings drawn after it.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 20,
    right: 20,
    zIndex: 1,
    minHeight: 2 * HALF_CARD,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    boxShadow: FLOATING_SHADOW,
  },
  content: {
    flexGrow: 1,
    gap: 24,
    paddingTop: HALF_CARD + 24,
    paddingHorizontal: 24,
    paddingBottom: 16,
  },
});
