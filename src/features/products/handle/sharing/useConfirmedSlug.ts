import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { loadHandle } from '#/features/products/handle/currentAddress';
import { removePaymentHandleSlugPrefix } from '#/features/products/handle/paymentHandle';
import { rememberPaymentHandle } from '#/features/products/handle/rememberPaymentHandle';

/**
 * Has the server name the handle as soon as a screen opens that shares it: it may have been renamed
 * on another device, and its former name may lead to somebody else. The returned function waits for
 * the answer, and asks again after a failure.
 */
export function useConfirmedSlug() {
  const client = useApolloClient();
  const look = useRef<Promise<string>>(undefined);

  const ask = () => {
    look.current = loadHandle(client).then((handle) => {
      rememberPaymentHandle(client.cache, handle);
      return removePaymentHandleSlugPrefix(handle.paymentHandleSlug);
    });
    return look.current;
  };

  const lookAhead = useEffectEvent(() => {
    ask().catch(() => {});
  });
  useEffect(() => lookAhead(), []);

  return () => look.current?.catch(ask) ?? ask();
}
