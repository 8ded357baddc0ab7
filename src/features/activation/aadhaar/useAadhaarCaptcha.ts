/*
 * Fetches the captcha picture when it is needed and again on request. The base64 answer becomes a
 * data address that an image can show, and any failure ends in `onFailure`.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { withTimeLimit } from '#/core/timeLimit';
import { MERCHANT_ACTIVATION_AADHAAR_CAPTCHA_QUERY } from '#/features/activation/documents';
import type { ResultOf } from '#/graphql/graphql';
import type { Outcome } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';

const LONGEST_WAIT_MS = 20_000;

type CaptchaAnswer = ResultOf<typeof MERCHANT_ACTIVATION_AADHAAR_CAPTCHA_QUERY>;

/**
 * Never rejects: errors, timeouts and answers without a picture all become 'NOT_DONE'. The query
 * bypasses the cache, because a stored picture might already be used up.
 */
async function fetchPicture(client: ApolloClient): Promise<Outcome<CaptchaAnswer, string>> {
  try {
    const { data } = await withTimeLimit(
      client.query({
        query: MERCHANT_ACTIVATION_AADHAAR_CAPTCHA_QUERY,
        fetchPolicy: 'no-cache',
      }),
      LONGEST_WAIT_MS,
    );
    const answer = data?.aadhaarCaptchaV2;
    // An answer may come without a `captcha` field, so its presence is checked before it is read.
    const picture = answer && 'captcha' in answer && answer.captcha;
    if (picture) return { end: 'DONE', result: `data:image/jpeg;base64,${picture}` };
    return { end: 'NOT_DONE', message: '' };
  } catch (error) {
    return { end: 'NOT_DONE', message: (error as Error).message };
  }
}

type CaptchaOptions = { isNeeded: boolean; onFailure: () => void };

/** The picture with a text that only people can read. Each is good for one verification. */
export function useAadhaarCaptcha({ isNeeded, onFailure }: CaptchaOptions) {
  const client = useApolloClient();
  /** Empty while a new picture takes the place of another. */
  const [picture, setPicture] = useState<string>();
  const { start } = useWork(() => fetchPicture(client), {
    subject: null,
    onSuccess: setPicture,
    onFailure,
  });

  // Keeps `start` out of the effect's dependencies. The first picture is then fetched when
  // `isNeeded` becomes true, not on each render.
  const fetchFirst = useEffectEvent(() => start());
  useEffect(() => {
    if (isNeeded) fetchFirst();
  }, [isNeeded]);

  const renewPicture = () => {
    // Empty rather than undefined, since undefined would make the card show its loading
    // placeholder instead of the captcha step.
    setPicture('');
    start();
  };

  return { picture, renewPicture };
}
