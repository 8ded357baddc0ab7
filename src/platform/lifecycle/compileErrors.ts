const STYLE = `
  position: fixed; inset: 0; z-index: 1; margin: 0; padding: 24px; overflow: auto;
  background: #111b33; color: #fff; font: 13px/20px monospace; white-space: pre-wrap`;

/** Tells over the page what doesn't compile, until it is mended. */
export function showCompileErrors() {
  const notice = Object.assign(document.createElement('pre'), { role: 'alert' });
  notice.style.cssText = STYLE;
  addEventListener('error', ({ error }) => {
    // Expo throws here what its server says, and only such an error has its message twice.
    if (!error?.originalMessage) return;
    notice.textContent = error.message;
    document.body.append(notice);
  });
  // With each change that arrives, the server says again what still doesn't compile.
  require('expo/src/devLoadingViewEmitter').addListener('devLoadingView:showMessage', () =>
    notice.remove(),
  );
}
