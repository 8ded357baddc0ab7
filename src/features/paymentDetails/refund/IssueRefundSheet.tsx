/*
 * Renders the refund form and derives its labels, hints and errors from the typed amount, the
 * pending amount and the server's answer on eligibility. Amount, comment and speed are controlled
 * from outside: edits go up through callbacks and come back as props. Two conditions gate the
 * issue button, a refundable amount and no objection from the server, while a check in progress
 * locks the inputs.
 */
import { LayoutAnimation, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { getCurrencyInfoByCode } from '#/core/country/currencies';
import { toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { Info } from '#/quarl/icons/Info';
import { Amount } from '#/quarl/old/Amount';
import { Button } from '#/quarl/old/Button';
import { Checkbox } from '#/quarl/old/Checkbox';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';
import {
  isAllowed,
  isInstantLocked,
  isPartialRefund,
  isRefundable,
  LEAST_REFUND,
} from './refundRules';
import type { InstantRefund } from './useInstantRefund';

/**
 * Taken off the bottom inset for the footer padding: an inset of 34 leaves 10px, and one of 24 or
 * less leaves 0.
 */
const HANDLE_SPACE = 24;

interface IssueRefundSheetProps {
  amountText: string;
  onAmountChange: (text: string) => void;
  /** What was typed and what can be refunded, in the currency's lowest unit. */
  amount: number | undefined;
  pending: number;
  currencyCode: string;
  instantRefund: InstantRefund;
  comment: string;
  onCommentChange: (comment: string) => void;
  /**
   * True while the parent checks payment and balance after a press. It locks the inputs and puts
   * the issue button in its loading state, so the amount being checked stays the one on view.
   */
  isBusy: boolean;
  onIssue: (label: string) => void;
  onCancel: () => void;
  onClose: () => void;
}

export function IssueRefundSheet(props: IssueRefundSheetProps) {
  const { amountText, onAmountChange, amount, pending, currencyCode, instantRefund } = props;
  const { comment, onCommentChange, isBusy, onIssue, onCancel, onClose } = props;
  const { eligibility, isChecking, isInstant, setIsInstant } = instantRefund;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();

  // Falls back to the currency code itself when no symbol is known for it.
  const symbol = getCurrencyInfoByCode(currencyCode)?.symbol ?? currencyCode;
  // The `in` checks below would throw on null or undefined, so an absent answer or null messages
  // become an empty object.
  const messages = eligibility?.messages ?? {};
  const knownFee = eligibility?.refund?.fee;
  // The null check has to come before the conversion: `Number(null)` is 0, which would show an
  // unknown fee as no fee.
  const fee = knownFee == null ? undefined : Number(knownFee);
  const canRefund = isRefundable(amount, pending);
  // Partial doesn't imply refundable: 99 of 5000 is partial but under the least refund, so the
  // label says partial while the button is disabled.
  const isPartial = isPartialRefund(amount, pending);
  const issueLabel = t(
    isPartial
      ? 'issueRefund.issuePartialRefundButtonText'
      : 'issueRefund.issueFullRefundButtonText',
  );

  const getHelpText = () => {
    if (isChecking) return '--';
    return t(
      isPartial
        ? 'issueRefund.refundPartialAmountHelpText'
        : 'issueRefund.refundFullAmountHelpText',
    );
  };

  const getErrorText = () => {
    if (canRefund) return undefined;
    // With 5000 pending, undefined or 99 ends here and 5001 falls through. After this only an
    // amount above the pending one remains, so the message below can name that limit.
    if (amount === undefined || amount < LEAST_REFUND) {
      return t('issueRefund.errorTextLessThanOne');
    }
    return constructTranslatedSentence(t('issueRefund.amountExceedingMessage'), [
      `${symbol} ${toAmount(pending)}`,
    ]);
  };

  const getInstantRefundMessage = () => {
    // The server's objections are looked at before the total, so no deduction is announced
    // alongside them.
    if ('INSUFFICIENT_FUNDS' in messages) return t('issueRefund.insufficientFunds');
    if ('IR_SUPPORTED_INSTRUMENTS' in messages) return t('issueRefund.supportedInstrumentsMessage');
    // The total needs each part settled: while a check runs, the fee may still belong to the
    // former amount. Passing `canRefund` also guarantees that `amount` is a number.
    if (!isInstant || isChecking || !canRefund || fee === undefined) return undefined;
    // Both are in the lowest unit, so they are added before the conversion: 5000 with a fee of 100
    // gives 5100.
    return constructTranslatedSentence(t('issueRefund.totalAmountDeductionMessage'), [
      `${symbol} ${toAmount(amount + fee)}`,
    ]);
  };

  const handleInstantRefundCheckbox = (isChecked: boolean) => {
    AnalyticsTracker.track({
      objectName: 'Refund Instantly',
      actionName: 'Toggled',
      screen: AppBottomSheetNames.ISSUE_REFUND_BOTTOMSHEET,
    });
    // Has to come before the state change, because it animates the next layout, in which the fee
    // row appears or goes.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsInstant(isChecked);
  };

  return (
    <Modal variant="bottomsheet" visible onClose={onClose} onBackdropClick={onClose}>
      <Modal.Header>
        <Modal.Title>{t('issueRefund.heading')}</Modal.Title>
      </Modal.Header>
      <ScrollView style={styles.body} keyboardShouldPersistTaps="handled">
        <View padding={[2, 3]} gap={1}>
          {'REFUNDS_ON_AGED_PAYMENTS' in messages && (
            <View
              flexDirection="row"
              gap={1}
              padding={1.5}
              backgroundColor="neutral.930"
              style={styles.banner}
            >
              <Info size="small" fill="shade.970" />
              <Text size="xsmall" style={styles.bannerText}>
                {t('issueRefund.agedPaymentsMessage')}
              </Text>
            </View>
          )}
          <TextInput
            label={t('issueRefund.refundAmountLabel')}
            type="number"
            prefix={symbol}
            value={amountText}
            onChange={onAmountChange}
            disabled={isBusy}
            helpText={getHelpText()}
            errorText={getErrorText()}
            testID={testId('refund-text-input')}
          />
          <View
            flexDirection="row"
            flexWrap="wrap"
            alignItems="center"
            justifyContent="space-between"
            gap={0.5}
          >
            <Checkbox
              checked={isInstant}
              onChange={handleInstantRefundCheckbox}
              disabled={isBusy || isChecking || isInstantLocked(eligibility, isInstant)}
              title={t('issueRefund.refundInstantly')}
            />
            {isInstant && (
              <View flexDirection="row" testID={testId('instant-refund-details')}>
                <Text size="small" color="shade.970">
                  {t('issueRefund.fees')}:{' '}
                </Text>
                <Amount
                  size="small"
                  amount={fee === undefined ? undefined : toAmount(fee)}
                  currency={currencyCode}
                />
              </View>
            )}
          </View>
          <View minHeight="45px">
            <Text size="xsmall" color="shade.960">
              {getInstantRefundMessage()}
            </Text>
          </View>
          <TextInput
            label={t('issueRefund.commentLabel')}
            multiline
            value={comment}
            onChange={onCommentChange}
            disabled={isBusy}
          />
        </View>
      </ScrollView>
      <Modal.Footer>
        <View
          flexDirection="row"
          flexWrap="wrap-reverse"
          justifyContent="flex-end"
          gap={1}
          padding={[0, 0, `${Math.max(bottom - HANDLE_SPACE, 0)}px`]}
        >
          <Button variant="tertiary" onClick={onCancel}>
            {t('issueRefund.cancelButtonText')}
          </Button>
          <Button
            icon={isPartial ? Info : undefined}
            disabled={!canRefund || !isAllowed(eligibility)}
            loading={isBusy}
            onClick={() => onIssue(issueLabel)}
            testID={testId('issue-full-refund-button')}
          >
            {issueLabel}
          </Button>
        </View>
      </Modal.Footer>
    </Modal>
  );
}

/**
 * `flexShrink` lets the scrolling body give way on a short screen so that the footer keeps its
 * place; `flex` makes the banner text wrap beside its icon.
 */
const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  banner: { borderRadius: 2 },
  bannerText: { flex: 1 },
});
