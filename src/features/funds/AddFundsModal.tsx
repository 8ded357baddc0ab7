/*
 * Collects a description and an amount, has the server create an order, and opens the checkout to
 * pay it. Control runs from the form through validateFunds, which gates the button, to
 * handleSubmit, the order request and openCheckout, whose outcome goes to the callbacks in the
 * props. The order has to exist first, because the checkout needs its id and its amount. Once the
 * checkout opens, the modal stays busy until the parent takes it off the screen.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { replaceRupee } from '#/core/formats/money';
import { readTypedAmount, typeAmount } from '#/core/formats/typedAmount';
import { useStorageString } from '#/core/store/storageHooks';
import type { CurrencyCodeEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { CREATE_ORDER_ID_MUTATION, GET_USER_DETAILS_QUERY } from './documents';
import { type CheckoutCallbacks, useCheckout } from './useCheckout';
import { type FundsForm, validateFunds } from './validateFunds';

/**
 * Compared with the value that readTypedAmount returns, not with the typed text; a value of
 * exactly 100 is accepted.
 */
const LEAST_AMOUNT = 100;

/**
 * Reports how the creation of the order ended; the checkout and the capture have their own events
 * in useTopUp.
 */
function trackOrder(properties: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName: 'Add Funds OrderId',
    actionName: 'Result',
    screen: AppScreenNames.MY_ACCOUNT,
    properties,
  });
}

/** The screen that shows the modal hides it after the checkout. */
interface AddFundsModalProps extends CheckoutCallbacks {
  apiKey: string;
  /** The currency of the merchant's balance. */
  currency: CurrencyCodeEnum;
  onClose: () => void;
}

/** Lets the merchant order money for the balance, and pay for it in the company's checkout. */
export function AddFundsModal(props: AddFundsModalProps) {
  const { apiKey, currency, onClose, onSuccessCheckout, onFailureCheckout } = props;
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const [userId] = useStorageString('USER_ID');
  const [userName] = useStorageString('USER_NAME', '');
  const [form, setForm] = useState<FundsForm>({ description: '', amount: '' });
  // A field gets its entry on its first blur and keeps it, so an untouched form shows no errors
  // although its button is disabled.
  const [leftFields, setLeftFields] = useState<Partial<Record<keyof FundsForm, boolean>>>({});
  // Not reset here: both checkout callbacks lead the parent to hide the modal, and this state goes
  // with it.
  const [isPaying, setIsPaying] = useState(false);
  // Serves only the logo and the prefilled contact details. Without a stored user id the query is
  // skipped, and the checkout opens with an empty email and phone number.
  const { data } = useQuery(
    GET_USER_DETAILS_QUERY,
    userId ? { variables: { id: userId } } : skipToken,
  );
  const { openCheckout } = useCheckout({ onSuccessCheckout, onFailureCheckout });

  // Derived on each render, so the button and the error texts follow the form without state of
  // their own.
  const problems = validateFunds(form);
  const showProblem = (title: string) => show({ variant: 'negative', title });
  const getErrorText = (field: keyof FundsForm) => {
    const problem = leftFields[field] && problems[field];
    return problem ? t(problem) : undefined;
  };

  const order = useRequest(CREATE_ORDER_ID_MUTATION, {
    // The user needs no news of this order, since without a payment it has no effect.
    subject: null,
    pick: (answer) => answer.order,
    onEnd: (outcome) => {
      if (outcome.end !== 'DONE') trackOrder({ status: 'failure', errorMessage: outcome.message });
    },
    onSuccess: ({ id, amount }) => {
      const user = data?.userById;
      // Blocks closing while the checkout is open, since an unmount would run the cleanup in
      // useCheckout and hide it. It also keeps the button loading after the order request has
      // ended.
      setIsPaying(true);
      // The amount comes from the created order rather than from the form, and useCheckout hands
      // the same amount on as the one paid.
      openCheckout({
        description: form.description,
        image: user?.merchants[0]?.logo ?? undefined,
        currency,
        key: apiKey,
        amount: amount.generated.value,
        name: userName,
        order_id: id,
        prefill: { email: user?.email ?? '', contact: user?.phone?.number ?? '', name: userName },
      });
      // Says that the order was created, not that it was paid.
      trackOrder({ status: 'success' });
    },
    onFailure: ({ message }) => showProblem(message),
  });

  const handleSubmit = () => {
    const value = readTypedAmount(form.amount);
    // The button only checks that an amount is present and not too long, so one that is too small
    // is caught here. No order is sent, and the typed text is lost because the parent unmounts the
    // modal.
    if (!value || value < LEAST_AMOUNT) {
      showProblem(replaceRupee(t('account.minAmountErrorText'), currency));
      onClose();
      return;
    }
    order.send({ amount: { value, currency: { code: currency } } });
  };

  // The checkout covers the modal and has to find it open when it ends.
  const handleClose = isPaying ? undefined : onClose;

  return (
    <Modal visible onClose={handleClose} onBackdropClick={handleClose}>
      <Modal.Header>
        <Modal.Title>{t('account.addFunds')}</Modal.Title>
      </Modal.Header>
      <Modal.Content>
        <View gap={2}>
          <TextInput
            label={t('account.enterDescription')}
            autoCapitalize="none"
            value={form.description}
            onChange={(description) => setForm({ ...form, description })}
            onBlur={() => setLeftFields({ ...leftFields, description: true })}
            errorText={getErrorText('description')}
            testID={testId('add-funds-desc-input')}
          />
          <TextInput
            label={t('account.enterAmount')}
            type="number"
            autoCapitalize="none"
            value={form.amount}
            onChange={(typed) => setForm({ ...form, amount: typeAmount(form.amount, typed) })}
            onBlur={() => setLeftFields({ ...leftFields, amount: true })}
            errorText={getErrorText('amount')}
            testID={testId('add-funds-amount-input')}
          />
        </View>
      </Modal.Content>
      <Modal.Footer>
        <Button
          size="large"
          block
          disabled={Boolean(problems.description || problems.amount)}
          loading={order.isSending || isPaying}
          onClick={handleSubmit}
          testID={testId('open-checkout-btn')}
        >
          {t('account.addFunds')}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
