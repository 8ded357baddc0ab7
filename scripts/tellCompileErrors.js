const { stripVTControlCharacters } = require('node:util');

/** Runs in the browser. */
function showUntilMended(message, address) {
  const notice = Object.assign(document.createElement('pre'), { textContent: message });
  notice.style.cssText =
    'margin: 24px; color: #fff; font: 13px/20px monospace; white-space: pre-wrap';
  document.body.replaceChildren(notice);
  const ask = async () => {
    const { ok } = await fetch(address, { headers: { accept: 'application/json' } });
    if (ok) location.reload();
    else setTimeout(ask, 1000);
  };
  setTimeout(ask, 1000);
}

/**
 * A page whose script doesn't compile would stay empty. It gets another script instead, which says
 * what is wrong and loads the page again once that is mended.
 */
exports.tellCompileErrors = (answerByMetro) => (request, response, next) => {
  const { url, headers } = request;
  const isForPage = url.includes('platform=web') && headers.accept !== 'application/json';
  const { writeHead, end } = response;
  response.writeHead = (status, ...rest) => {
    if (status !== 500 || !isForPage) return writeHead.call(response, status, ...rest);
    response.end = (answer) => {
      const message = stripVTControlCharacters(JSON.parse(answer).message);
      const values = [message, url].map((value) => JSON.stringify(value));
      writeHead.call(response, 200, { 'Content-Type': 'text/javascript; charset=utf-8' });
      return end.call(response, `(${showUntilMended})(${values})`);
    };
    return response;
  };
  answerByMetro(request, response, next);
};
