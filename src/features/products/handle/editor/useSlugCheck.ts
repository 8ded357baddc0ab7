/*
 * Holds the slug while it is edited, waits for a pause, then applies the local rules and asks the
 * server whether the slug is free. changeSlug stores the text and marks typing, which starts the
 * timer; once that runs out, judge ends the typing state and hands a slug without fault to lookUp.
 * The results are derived on each render, so fault, isAsking and isAvailable say nothing while
 * typing goes on or while the slug is the current one.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { formatApolloError } from '#/core/formats/text';
import { MERCHANT_PAYMENT_HANDLE_AVAILABILITY_QUERY } from '#/features/products/handle/documents';
import {
  addPaymentHandleSlugPrefix,
  findSlugFault,
  PAYMENT_HANDLE_SUGGESTIONS_DEBOUNCE_TIME,
} from '#/features/products/handle/paymentHandle';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useLookup } from '#/shared/forms/useLookup';

/** Holds the slug that the merchant types, and judges it once typing pauses. */
export function useSlugCheck(currentSlug: string) {
  const client = useApolloClient();
  const showFailure = useFailureSnackbar();
  const [slug, setSlug] = useState(currentSlug);
  const [isTyping, setIsTyping] = useState(false);
  // The merchant has this one already, so there is nothing to ask about it.
  const isCurrent = slug === currentSlug;

  const tellFailure = (message = '') => showFailure(formatApolloError(message));
  const { lookup, lookUp } = useLookup(slug, {
    async ask(text) {
      const { data } = await client.query({
        query: MERCHANT_PAYMENT_HANDLE_AVAILABILITY_QUERY,
        variables: { paymentHandleSlug: addPaymentHandleSlugPrefix(text) },
      });
      const answer = data?.merchantPaymentHandleAvailability;
      // An answer without this field counts as a refusal; its message, or an empty one if there is
      // no answer, leaves ask as an error.
      if (answer && 'isPaymentHandleAvailable' in answer) return answer;
      throw new Error(answer?.message ?? '');
    },
    onRefused: tellFailure,
    onLost: tellFailure,
  });

  // An effect event reads the slug of the latest render without being a dependency of the timer's
  // effect.
  const judge = useEffectEvent(() => {
    setIsTyping(false);
    if (!isCurrent && !findSlugFault(slug)) lookUp(slug);
  });
  useEffect(() => {
    if (!isTyping) return;
    const timer = setTimeout(() => judge(), PAYMENT_HANDLE_SUGGESTIONS_DEBOUNCE_TIME);
    // Typing "ab" and then "abc" within the debounce time clears the first timer, so "abc" alone
    // is judged.
    return () => clearTimeout(timer);
  }, [slug, isTyping]);

  const changeSlug = (text: string) => {
    setSlug(text);
    setIsTyping(true);
  };

  const isJudged = !isTyping && !isCurrent;
  const fault = isJudged ? findSlugFault(slug) : undefined;
  return {
    slug,
    changeSlug,
    isCurrent,
    fault,
    isAsking: isJudged && lookup?.status === 'asking',
    /** Unknown until the server has said so of this very slug. */
    isAvailable:
      isJudged && lookup?.status === 'found' ? lookup.answer.isPaymentHandleAvailable : undefined,
  };
}
