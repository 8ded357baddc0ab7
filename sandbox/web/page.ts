export function escapeHtml(text: string) {
  const entities: Record<string, string> = {
    '&': '&amp;',
    '<': '&lt;',
    '>': '&gt;',
    '"': '&quot;',
  };
  return text.replaceAll(/[&<>"]/g, (character) => entities[character] ?? character);
}

const STYLE = `
  body { margin: 0; font: 16px/1.5 Lato, system-ui, sans-serif; color: #16243d; background: #f6f8fb; }
  header { padding: 16px 24px; background: #10254a; color: #fff; font-weight: 700; }
  main { max-width: 720px; margin: 0 auto; padding: 24px; }
  h1 { font-size: 24px; } h2 { font-size: 18px; margin-top: 32px; }
  a { color: #1f5fd6; }
  button { padding: 10px 16px; border: 0; border-radius: 6px; background: #1f5fd6; color: #fff; font: inherit; cursor: pointer; }
  button:focus-visible, input:focus-visible, select:focus-visible { outline: 3px solid #8db5ff; outline-offset: 2px; }
  label { display: block; margin: 12px 0; }
  input, select { display: block; width: 100%; box-sizing: border-box; margin-top: 4px; padding: 10px; border: 1px solid #b9c4d6; border-radius: 6px; font: inherit; background: #fff; }
  table { width: 100%; border-collapse: collapse; } td, th { padding: 8px 8px 8px 0; border-bottom: 1px solid #dde4ee; text-align: left; vertical-align: top; }
  .buttons { display: flex; flex-wrap: wrap; gap: 8px; }
`;

export function renderPage({ site, title, body }: { site: string; title: string; body: string }) {
  return `<!doctype html>
<html lang="en">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${escapeHtml(title)}</title>
  <style>${STYLE}</style>
</head>
<body>
  <header>${escapeHtml(site)}</header>
  <main><h1>${escapeHtml(title)}</h1>${body}</main>
</body>
</html>`;
}
