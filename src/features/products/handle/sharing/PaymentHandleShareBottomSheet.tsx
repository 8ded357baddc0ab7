/*
 * Lets a merchant type an optional amount and share the payment link with it. The form holds the
 * typed text, compares it with the merchant's payment limit, and hands the cleaned amount to
 * usePaymentHandleShare, which prepares the link and opens the share sheet. Once the link is
 * shared, the form closes its own sheet before it tells the opener. The state lives in the inner
 * form and not in the outer component, which just ties the form to the sheet's visibility.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { useCountry } from '#/core/country/CountryProvider';
import { replaceRupee, toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { typeAmount } from '#/core/formats/typedAmount';
import { useStorageString } from '#/core/store/storageHooks';
import { useEscalations } from '#/features/activation/record/useEscalations';
import { useIsAddressInDoubt } from '#/features/products/handle/currentAddress';
import { PaymentHandleElevatedView } from '#/features/products/handle/PaymentHandleElevatedView';
import { fillInBrand } from '#/features/products/handle/paymentHandle';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
} from '#/quarl/BottomSheet';
import { Button } from '#/quarl/Button';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { AmountHint } from './AmountHint';
import { readRequestedAmount } from './shareMessage';
import { type PaymentHandleShare, usePaymentHandleShare } from './usePaymentHandleShare';

const SHEET = AppBottomSheetNames.PAYMENT_HANDLE_SHARE_BOTTOMSHEET;

/**
 * Files the event under this sheet's name, whereas usePaymentHandleShare reports its events under
 * the opener's screen.
 */
function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: SHEET, properties });
}

type PaymentHandleShareBottomSheetProps = PaymentHandleShare & {
  visible: boolean;
  onClose: () => void;
};

/** Shares the merchant's link, with an amount for the customer to pay if the merchant likes. */
export default function PaymentHandleShareBottomSheet({
  visible,
  ...share
}: PaymentHandleShareBottomSheetProps) {
  // Dismissing the sheet and sharing successfully both end in the same onClose, so the opener has
  // one place to change its state.
  return (
    <BottomSheet isOpen={visible} onDismiss={share.onClose}>
      <ShareForm {...share} />
    </BottomSheet>
  );
}

/** Whether the person hasn't seen the amount's field before. */
function useIsAmountNew() {
  const [shown, setShown] = useStorageString('PAYMENT_HANDLE_OPTIONAL_AMOUNT_BOTTOMSHEET_SHOWN');
  // Keeps the answer of the first render. The effect below stores that the field was shown, and
  // without this state the hint could stop being new while the person is still looking at it.
  const [isNew] = useState(shown !== 'true');
  useEffect(() => {
    // Written once the form is on screen, so the next opening finds 'true' and treats the field as
    // known.
    if (isNew) setShown('true');
  }, [isNew]);
  return isNew;
}

/** Lasts as long as the sheet is open, and so does what was typed. */
function ShareForm({ onClose, ...share }: Omit<PaymentHandleShareBottomSheetProps, 'visible'>) {
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const [amount, setAmount] = useState('');
  const isAmountNew = useIsAmountNew();
  const isInDoubt = useIsAddressInDoubt();
  const [merchantId] = useStorageString('MERCHANT_ID');
  // Without a stored merchant id the query is skipped and data stays undefined, which the limit
  // below has to cope with.
  const { data } = useQuery(
    MERCHANT_ACTIVATION_QUERY,
    merchantId ? { variables: { id: merchantId } } : skipToken,
  );
  const { merchantEscalationData } = useEscalations(data?.merchantById ?? undefined);
  const { sharePaymentHandle, isSharingPaymentHandle } = usePaymentHandleShare({
    ...share,
    // Has to stand after the spread, because it replaces the opener's callback of the same name.
    // It closes this sheet first and then calls the opener's own callback.
    onPaymentHandleShareSuccess() {
      onClose();
      share.onPaymentHandleShareSuccess();
    },
  });

  const title = fillInBrand(t('paymentHandle.sharePaymentHandleTitle'));
  useSheetView({ isVisible: true, screen: SHEET, title });

  // Any link of this chain may be missing: while the data loads, without an escalation, or for a
  // merchant without a limit.
  const paymentLimit = merchantEscalationData?.transactionLimit?.paymentLimit?.value;
  // A missing limit becomes 0, which the next line reads as no limit. The result is in the
  // currency's main unit, like the typed amount it is compared with.
  const limit = toAmount(Number(paymentLimit ?? 0));
  // With a limit of 15000, "15000" passes and "15000.01" is too much. An empty field gives
  // Number('') = 0 and is never above the limit.
  const isAboveLimit = limit > 0 && Number(amount) > limit;

  // Leaving the field shows what will really be asked for: "0019.99" becomes "19.99", and "0.5"
  // becomes empty. The text isn't cleaned up while typing, since an unfinished "7." would lose its
  // point.
  const handleBlur = () => {
    setAmount(readRequestedAmount(amount));
    track('PH Amount', 'Filled');
  };

  // Cleans the amount again instead of relying on the blur: this handler still sees the text of
  // its own render, even if dismissing the keyboard has just set a new one. Reading an amount that
  // is already clean changes nothing.
  const handleShare = () => {
    dismissKeyboard();
    track('Bottom Sheet CTA', 'Clicked', { ctaLabel: 'Share Now' });
    sharePaymentHandle(readRequestedAmount(amount));
  };

  // While sharing is under way the field is locked, so the amount on screen stays the one that was
  // sent. The button is disabled above the limit, while the address is in doubt, and without a
  // slug. An amount under 1 doesn't disable it, as that shares the plain link.
  return (
    <>
      <BottomSheetHeader title={title} />
      <BottomSheetBody>
        <View gap={2} padding={[1, 3]}>
          <PaymentHandleElevatedView
            value={share.paymentHandleSlug}
            isCTAButtonVisible={false}
            testID={testId('ph-bottomsheet-paymenthandle-textinput')}
          />
          <View gap={0.5}>
            <TextInput
              label={t('paymentHandle.optionalAmount')}
              prefix={replaceRupee(t('paymentHandle.optionalAmountCurrency'), activeCurrency)}
              type="number"
              value={amount}
              onChange={(typed) => setAmount(typeAmount(amount, typed))}
              onBlur={handleBlur}
              errorText={
                isAboveLimit
                  ? constructTranslatedSentence(t('paymentHandle.optionalAmountErrorMessage'), [
                      limit,
                    ])
                  : undefined
              }
              disabled={isSharingPaymentHandle}
              testID={testId('ph-bottomsheet-optional-amount')}
            />
            <AmountHint isNew={isAmountNew}>{t('paymentHandle.amountHint')}</AmountHint>
          </View>
        </View>
      </BottomSheetBody>
      <BottomSheetFooter>
        <Button
          size="large"
          isFullWidth
          isDisabled={isAboveLimit || isInDoubt || !share.paymentHandleSlug}
          isLoading={isSharingPaymentHandle}
          loadingLabel={t('paymentHandle.sharing')}
          onClick={handleShare}
          testID={testId('ph-share-bottomsheet-button')}
        >
          {t('paymentHandle.shareNow')}
        </Button>
      </BottomSheetFooter>
    </>
  );
}
