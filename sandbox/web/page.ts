/**
 * Builds the frame that sandbox pages share, and makes plain text fit to stand in HTML. Text is
 * escaped in a single pass, so the ampersand of a new entity is not escaped again: a<b & c becomes
 * a&lt;b &amp; c. Apostrophes stay as they are, so attribute values must stand in double quotes.
 * The frame escapes its own title and site name through the same function.
 */
export function escapeHtml(text: string) {
  const entities: Record<string, string> = {
    '&': '&amp;',
    '<': '&lt;',
    '>': '&gt;',
    '"': '&quot;',
  };
  return text.replaceAll(/[&<>"]/g, (character) => entities[character] ?? character);
}

/** The company's own font. */
export const FONT_LINK = '<link rel="stylesheet" href="/sandbox/font.css">';

/**
 * In a row of buttons the first keeps the filled look, and those after it turn white with an
 * outline, so the main choice has to come first.
 */
const STYLE = `
  body { margin: 0; font: 15px/22px "Tolvane Text", system-ui, sans-serif; color: #162f56; background: #f2f5fa; }
  header { display: flex; align-items: center; gap: 8px; min-height: 56px; padding: 0 24px; background: #111b33; color: #fff; font-weight: 700; }
  header button { margin-left: -16px; background: none; font-size: 20px; }
  main { max-width: 720px; margin: 0 auto; padding: 24px; }
  h1 { font-size: 24px; line-height: 32px; } h2 { font-size: 17px; line-height: 24px; margin-top: 32px; }
  a { color: #0b5fcd; }
  button { min-height: 44px; padding: 0 16px; border: 0; border-radius: 8px; background: #0e68de; color: #fff; font: inherit; font-weight: 700; cursor: pointer; }
  :focus-visible { outline: 3px solid #62aaff; outline-offset: 2px; }
  label { display: block; margin: 12px 0; }
  input:not([type=checkbox]), select { display: block; width: 100%; box-sizing: border-box; height: 48px; margin-top: 4px; padding: 0 12px; border: 1px solid #8395af; border-radius: 8px; font: inherit; background: #fff; }
  table { width: 100%; border-collapse: collapse; } td, th { padding: 8px 8px 8px 0; border-bottom: 1px solid #e1e8f2; text-align: left; vertical-align: top; }
  .buttons { display: flex; flex-wrap: wrap; gap: 8px; }
  .buttons button { flex: 1 0 auto; }
  .buttons button + button { background: #fff; color: #0b5fcd; box-shadow: inset 0 0 0 1px; }
  details { margin-top: 48px; color: #566884; font-size: 13px; }
`;

/**
 * The body goes in as HTML, unescaped, so callers must escape the text they put into it. The
 * onboarding scripts rely on the header, main and h1 of this frame.
 */
export function renderPage({ site, title, body }: { site: string; title: string; body: string }) {
  return `<!doctype html>
<html lang="en">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${escapeHtml(title)}</title>
  ${FONT_LINK}
  <style>${STYLE}</style>
</head>
<body>
  <header>${escapeHtml(site)}</header>
  <main><h1>${escapeHtml(title)}</h1>${body}</main>
</body>
</html>`;
}
