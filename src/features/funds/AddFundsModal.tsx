import { skipToken, useMutation, useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { formatApolloError } from '#/core/formats/text';
import { readTypedAmount, typePlainAmount } from '#/core/formats/typedAmount';
import { useStorageString } from '#/core/store/storageHooks';
import type { ResultOf } from '#/graphql/graphql';
import { GET_USER_DETAILS_QUERY } from '#/graphql/merchantDocuments';
import type { CheckoutFailure } from '#/platform/checkout';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { testId } from '#/shared/theme/testIds';
import { CREATE_ORDER_ID_MUTATION } from './documents';
import { useCheckout } from './useCheckout';
import { type FundsForm, validateFunds } from './validateFunds';

const CURRENCY = 'INR';
const LEAST_AMOUNT = 100;

type OrderAnswer = ResultOf<typeof CREATE_ORDER_ID_MUTATION>['orderCreate'];

function trackOrder(properties: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName: 'Add Funds OrderId',
    actionName: 'Result',
    screen: AppScreenNames.MY_ACCOUNT,
    properties,
  });
}

interface AddFundsModalProps {
  apiKey: string;
  onClose: () => void;
  /** The host hides the modal in both cases. */
  onSuccessCheckout: (paymentId: string) => void;
  onFailureCheckout: (error: CheckoutFailure) => void;
}

/** Lets the merchant order money for the balance, and pay for it in the company's checkout. */
export function AddFundsModal(props: AddFundsModalProps) {
  const { apiKey, onClose, onSuccessCheckout, onFailureCheckout } = props;
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const [userId] = useStorageString('USER_ID');
  const [userName] = useStorageString('USER_NAME', '');
  const [form, setForm] = useState<FundsForm>({ description: '', amount: '' });
  const [leftFields, setLeftFields] = useState<Partial<Record<keyof FundsForm, boolean>>>({});
  const [isPaying, setIsPaying] = useState(false);
  const { data } = useQuery(
    GET_USER_DETAILS_QUERY,
    userId ? { variables: { id: userId } } : skipToken,
  );
  const { openCheckout } = useCheckout({ onSuccessCheckout, onFailureCheckout });

  const problems = validateFunds(form);
  const showProblem = (title: string) => show({ variant: 'negative', title });
  const getErrorText = (field: keyof FundsForm) => {
    const problem = leftFields[field] && problems[field];
    return problem ? t(problem) : undefined;
  };

  const handleOrderFailure = (message: string) => {
    const errorMessage = formatApolloError(message);
    setIsPaying(false);
    showProblem(errorMessage);
    trackOrder({ status: 'failure', errorMessage });
  };

  const handleOrder = (answer: OrderAnswer) => {
    if (answer.__typename !== 'OrderCreateSuccessResponse' || !answer.order) {
      return handleOrderFailure(answer.message ?? '');
    }
    const user = data?.userById;
    openCheckout({
      description: form.description,
      image: user?.merchants[0]?.logo ?? undefined,
      currency: CURRENCY,
      key: apiKey,
      amount: answer.order.amount.generated.value,
      name: userName,
      order_id: answer.order.id,
      prefill: { email: user?.email ?? '', contact: user?.phone?.number ?? '', name: userName },
    });
    trackOrder({ status: 'success' });
  };

  const [createOrder] = useMutation(CREATE_ORDER_ID_MUTATION, {
    onCompleted: ({ orderCreate }) => handleOrder(orderCreate),
    onError: ({ message }) => handleOrderFailure(message),
  });

  const handleSubmit = () => {
    const value = readTypedAmount(form.amount);
    if (!value || value < LEAST_AMOUNT) {
      showProblem(t('account.minAmountErrorText'));
      onClose();
      return;
    }
    setIsPaying(true);
    createOrder({ variables: { amount: { value, currency: { code: CURRENCY } } } });
  };

  // Whoever leaves while the order is made would meet the checkout all the same.
  const handleClose = isPaying ? undefined : onClose;

  return (
    <Modal visible onClose={handleClose} onBackdropClick={handleClose}>
      <Modal.Header>
        <Text size="large" weight="bold" align="center" accessibilityRole="header">
          {t('account.addFunds')}
        </Text>
      </Modal.Header>
      <Modal.Content>
        <View gap={2} padding={[0, 1]}>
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
            onChange={(typed) => setForm({ ...form, amount: typePlainAmount(form.amount, typed) })}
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
          loading={isPaying}
          onClick={handleSubmit}
          testID={testId('open-checkout-btn')}
        >
          {t('account.addFunds')}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
