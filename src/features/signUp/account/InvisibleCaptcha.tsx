/*
 * Shows the captcha page in a window over the app and turns what it posts into one of three
 * callbacks. The page has twenty seconds to load, and messages count only if they come from the
 * captcha's own origin. Nothing here closes the window after an answer, so the parent has to
 * unmount it, which also clears the timer.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { hasSameOrigin } from '#/core/urls/sites';
import { buildConfig } from '#/platform/buildConfig';
import { type WebPageMessage, WebPageView } from '#/platform/webViews/WebPageView';
import { ModalWindow } from '#/platform/windows/ModalWindow';
import { testId } from '#/shared/theme/testIds';
import { readCaptchaAnswer } from './readCaptchaAnswer';

type InvisibleCaptchaProps = {
  /** The proof for the server that a person is at work. */
  onToken: (token: string) => void;
  onError: () => void;
  onClose: () => void;
};

const LONGEST_LOADING_MS = 20_000;

const doNothing = () => {};

/** Has the company's page tell people from programs, which it often does unseen. It ends in one answer. */
export function InvisibleCaptcha({ onToken, onError, onClose }: InvisibleCaptchaProps) {
  const hasLoaded = useRef(false);
  // An effect event, so the timer started on mount calls the latest onError though the effect has
  // no dependencies. A page at 0.9 after 20,000 ms counts as not loaded, since only a progress of
  // exactly 1 sets hasLoaded.
  const giveUp = useEffectEvent(() => {
    if (!hasLoaded.current) onError();
  });

  useEffect(() => {
    const timer = setTimeout(() => giveUp(), LONGEST_LOADING_MS);
    return () => clearTimeout(timer);
  }, []);

  const handleProgress = (progress: number) => {
    if (progress === 1) hasLoaded.current = true;
  };

  const handleMessage = ({ text, pageUrl }: WebPageMessage) => {
    if (!hasSameOrigin(pageUrl, buildConfig.INVISIBLE_CAPTCHA_DOMAIN_URL)) return;
    const answer = readCaptchaAnswer(text);
    // The token is looked at first, then the error, then closing; an answer with none of them is
    // ignored.
    if (answer?.token) onToken(answer.token);
    else if (answer?.error) onError();
    else if (answer?.isClosed) onClose();
  };

  return (
    <ModalWindow visible onBackPress={onClose} accessibilityLabel="Captcha">
      <WebPageView
        url={`${buildConfig.INVISIBLE_CAPTCHA_DOMAIN_URL}?key=${buildConfig.INVISIBLE_CAPTCHA_SITE_KEY}`}
        onProgress={handleProgress}
        onNavigate={doNothing}
        onMessage={handleMessage}
        onDownload={doNothing}
        onFailure={onError}
        testID={testId('captcha')}
      />
    </ModalWindow>
  );
}
