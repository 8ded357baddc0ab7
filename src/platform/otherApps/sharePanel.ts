/*
 * Builds a modal dialog in a shadow root, shows the text in it with addresses as links, and
 * resolves once the dialog closes. Cancel, Done, the back button and, after a moment, a press
 * outside all end in the same close event, which cleans up and settles the promise. Only Done
 * gives true.
 */
import { onBackPress } from '../input/backButton';

const STYLES = `
  dialog { box-sizing: border-box; width: min(100%, 480px); max-width: none; margin: auto auto 0;
    padding: 24px; border: 0; border-radius: 8px 8px 0 0; color: #162f56;
    font: 16px/1.5 TolvaneText-Regular, system-ui;
    box-shadow: 0 0 0 100vmax rgb(17 27 51 / 60%) }
  p { margin: 0 0 24px; white-space: pre-line; overflow-wrap: anywhere; user-select: text }
  a { color: #0b5fcd }
  div { display: flex; justify-content: flex-end; gap: 8px }
  button { min-height: 44px; padding: 0 18px; border: 0; border-radius: 8px; font: inherit;
    background: none; color: #0b5fcd; cursor: pointer }
  button[value] { background: #0e68de; color: #fff }
`;

const LONGEST_DOUBLE_TAP_MS = 500;

/**
 * The group makes split() keep the addresses between the plain pieces. Without a "g" flag, test()
 * remembers no position from one piece to the next.
 */
const LINK = /(https?:\S+)/;

function writeText(text: string) {
  const paragraph = document.createElement('p');
  for (const part of text.split(LINK)) {
    const link = document.createElement('a');
    link.href = part;
    link.target = '_blank';
    link.textContent = part;
    paragraph.append(LINK.test(part) ? link : part);
  }
  return paragraph;
}

/** Shows a text that the person may take along. Answers whether they say that they have. */
export function showSharePanel(text: string) {
  const frame = document.createElement('div');
  const page = frame.attachShadow({ mode: 'open' });
  page.innerHTML = `<style>${STYLES}</style>
    <dialog aria-label="Share">
      <form method="dialog"><div><button>Cancel</button><button value="shared">Done</button></div></form>
    </dialog>`;
  const panel = page.querySelector('dialog') as HTMLDialogElement;
  // The text joins as nodes and not as markup, so a "<" in it stays a character.
  panel.prepend(writeText(text));
  // The second tap of a double tap was meant for the button that opened the panel.
  panel.addEventListener('click', (event) => {
    if (event.detail > 1) event.preventDefault();
  });
  // The click listener can't hold up a dismissal from outside, so that is enabled only after 500
  // ms.
  setTimeout(() => panel.setAttribute('closedby', 'any'), LONGEST_DOUBLE_TAP_MS);
  document.body.append(frame);
  panel.showModal();

  return new Promise<boolean>((resolve) => {
    const ignoreBack = onBackPress(() => {
      // Closing without a value leaves returnValue empty, which counts as not shared.
      panel.close();
      return true;
    });
    panel.addEventListener('close', () => {
      ignoreBack();
      frame.remove();
      resolve(panel.returnValue === 'shared');
    });
  });
}
