/*
 * Turns each entry of the answers table into a button whose click posts that entry's JSON to the
 * React Native web view around the page, or to a parent window of the same origin.
 */
import { PERSONS_TOKEN } from '../world/captcha';
import { type Exchange, sendHtml } from './http';
import { renderPage } from './page';

const ANSWERS = {
  'I am a person': { token: PERSONS_TOKEN },
  'Go wrong': { error: 'The challenge did not load' },
  Close: { isClosed: true },
};

/** Plays the check by which sign-ups tell people from programs. */
export function serveCaptcha({ response }: Exchange) {
  // The attribute stands in single quotes because JSON brings its own double ones; an apostrophe
  // in an answer would end it early.
  const buttons = Object.entries(ANSWERS).map(
    ([words, answer]) => `<button data-answer='${JSON.stringify(answer)}'>${words}</button>`,
  );
  const body = `
    <p class="buttons">${buttons.join('')}</p>
    <script>
      const app = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, location.origin) };
      for (const button of document.querySelectorAll('button')) {
        button.addEventListener('click', () => app.postMessage(button.dataset.answer));
      }
    </script>`;
  sendHtml(response, renderPage({ site: 'Captcha', title: 'Are you a person?', body }));
}
