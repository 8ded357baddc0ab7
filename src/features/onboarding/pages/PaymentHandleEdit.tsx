/*
 * Takes a new handle from the first keystroke to the save, in a full-screen modal. A draft is
 * checked locally first; if it was typed and passes, the server is asked about it after a pause.
 * Below the field stands one kind of help at a time: a spinner, a fault, the server's answer or
 * suggestions. The same values decide whether Save can be pressed, so the help and the button have
 * to be changed together.
 */
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';
import {
  MERCHANT_PAYMENT_HANDLE_AVAILABILITY_QUERY,
  MERCHANT_PAYMENT_HANDLE_SUGGESTION_QUERY,
  SUGGESTIONS_DEFAULT_COUNT,
} from '#/features/products/handle/documents';
import {
  SlugAvailability,
  SlugFaultNotice,
  SlugSuggestions,
} from '#/features/products/handle/editor/SlugHelp';
import { useSlugSave } from '#/features/products/handle/editor/useSlugSave';
import { PaymentHandleElevatedView } from '#/features/products/handle/PaymentHandleElevatedView';
import {
  addPaymentHandleSlugPrefix,
  PAYMENT_HANDLE_MIN_LENGTH,
  PAYMENT_HANDLE_REGEX,
  PAYMENT_HANDLE_SUGGESTIONS_DEBOUNCE_TIME,
  removePaymentHandleSlugPrefix,
} from '#/features/products/handle/paymentHandle';
import { useTranslation } from '#/i18n/i18n';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { View } from '#/quarl/old/View';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { Modal } from '#/shared/components/sheets/Modal';
import { FormSection } from '#/shared/forms/FormSection';
import { useLookup } from '#/shared/forms/useLookup';
import { testId } from '#/shared/theme/testIds';

/**
 * The order settles which fault is named when both apply: 'a b' is short too, but gives
 * 'characters'. An empty slug skips the pattern and gives 'short'.
 */
function findFault(slug: string) {
  if (slug && !PAYMENT_HANDLE_REGEX.test(slug)) return 'characters';
  return slug.length < PAYMENT_HANDLE_MIN_LENGTH ? 'short' : undefined;
}

type PaymentHandleEditProps = {
  /**
   * Drives the modal alone. The draft and the query for suggestions live outside it and exist
   * while the editor is hidden.
   */
  visible: boolean;
  /** The current one, without "@". */
  paymentHandle: string;
  /**
   * Called by the back button and the modal, after a successful save, and after a save that ended
   * without an answer.
   */
  onClose: () => void;
};

/** Lets the merchant choose another name for its link. What was typed is still there on return. */
export function PaymentHandleEdit({ visible, paymentHandle, onClose }: PaymentHandleEditProps) {
  const { t } = useTranslation();
  const client = useApolloClient();
  // Runs on mount, before the editor is opened. While it loads or if it fails, the list is simply
  // empty.
  const { data } = useQuery(MERCHANT_PAYMENT_HANDLE_SUGGESTION_QUERY, {
    variables: { suggestionsCountInput: SUGGESTIONS_DEFAULT_COUNT },
  });
  const suggestions = data?.merchantPaymentHandleSuggestions?.suggestions ?? [];

  // isTyped tells typed text from the initial name and from a chosen suggestion, neither of which
  // is looked up. Both values sit in one state so that they change together.
  const [{ text, isTyped }, setDraft] = useState({ text: paymentHandle, isTyped: false });
  const isChanged = text !== paymentHandle;
  // The current name is exempt, so a handle that doesn't meet the rules shows no fault until it is
  // changed.
  const fault = isChanged ? findFault(text) : undefined;

  const { lookup, lookUp } = useLookup(text, {
    async ask(slug) {
      const answer = await client.query({
        query: MERCHANT_PAYMENT_HANDLE_AVAILABILITY_QUERY,
        variables: { paymentHandleSlug: addPaymentHandleSlugPrefix(slug) },
      });
      return answer.data?.merchantPaymentHandleAvailability;
    },
  });
  const answer = lookup?.status === 'found' ? lookup.answer : undefined;
  // undefined means that nothing is known: no lookup, one under way or failed, or an answer of a
  // kind without this field. It must not be taken for false, which blocks Save.
  const isAvailable =
    answer && 'isPaymentHandleAvailable' in answer ? answer.isPaymentHandleAvailable : undefined;

  // The effect event calls the latest lookUp without being a dependency; as a dependency, a lookUp
  // that changed between renders would restart the timer.
  const askAbout = useEffectEvent(lookUp);
  const isWorthAsking = isTyped && isChanged && !fault;
  // A further keystroke clears the timer, so a question goes out once the text has rested for the
  // debounce time. Unmounting clears it too.
  useEffect(() => {
    if (!isWorthAsking) return undefined;
    const timer = setTimeout(() => askAbout(text), PAYMENT_HANDLE_SUGGESTIONS_DEBOUNCE_TIME);
    return () => clearTimeout(timer);
  }, [text, isWorthAsking]);

  const { saveSlug, isSaving } = useSlugSave({
    onSuccess: onClose,
    // A name that is refused can be changed; without an answer there is nothing to change.
    onFailure: ({ end }) => {
      // After any other failure the editor stays open with the draft in place.
      if (end === 'UNKNOWN') onClose();
    },
  });
  const isBusy = isSaving || lookup?.status === 'asking';

  // The order of the checks is the priority of the help: work under way hides a fault, and a fault
  // hides an answer.
  const renderHelp = () => {
    if (isBusy) return <Spinner />;
    if (fault) return <SlugFaultNotice fault={fault} />;
    if (isAvailable !== undefined)
      return <SlugAvailability slug={text} isAvailable={isAvailable} />;
    const isUnanswered = lookup?.status === 'lost' || lookup?.status === 'refused';
    // Typed text that is still waiting for its lookup shows nothing, while a failed lookup falls
    // back on the suggestions.
    if (isTyped && !isUnanswered) return null;
    return (
      <SlugSuggestions
        suggestions={suggestions}
        chosen={text}
        onChoose={(suggestion) =>
          setDraft({ text: removePaymentHandleSlugPrefix(suggestion), isTyped: false })
        }
      />
    );
  };

  // Save needs a changed draft without a fault. A failed lookup doesn't block it, as only a
  // definite false does; the save itself then brings the verdict.
  return (
    <Modal visible={visible} variant="fullscreen" onClose={onClose}>
      <View flex={1} backgroundColor="background.200">
        <View alignItems="flex-start" padding={[2, 3, 0]}>
          <TouchableIcon
            name={ChevronLeft}
            accessibilityLabel="Back"
            size="large"
            onClick={onClose}
            testID={testId('onboarding-edit-payment-handle-back-btn')}
          />
        </View>
        <ScrollView keyboardShouldPersistTaps="handled">
          <FormSection
            title={t('paymentHandleOnboarding.paymentHandleEditDetailsTitle')}
            description={t('paymentHandleOnboarding.paymentHandleEditDetailsDescription')}
          >
            <PaymentHandleElevatedView
              value={text}
              onChange={(typed) => setDraft({ text: typed.trim(), isTyped: true })}
              isEditable
              buttonText={t('paymentHandle.save')}
              disabled={isBusy || !isChanged || Boolean(fault) || isAvailable === false}
              onClickButton={() => saveSlug(text)}
              testID={testId('onboarding-edit-payment-handle-input')}
            />
            {renderHelp()}
          </FormSection>
        </ScrollView>
      </View>
    </Modal>
  );
}
