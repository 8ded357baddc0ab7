const http = require('node:http');

const THIS_MACHINE = ['127.0.0.1', '::1', '::ffff:127.0.0.1'];

/** The desk can do anything, so nobody outside this machine may reach it. */
const isRefused = ({ url, socket }) =>
  url.startsWith('/sandbox') && !THIS_MACHINE.includes(socket.remoteAddress);

/** Has Metro's server hand on what the sandbox answers, so that the app finds both at one address. */
exports.forwardToSandbox =
  ({ url, paths }) =>
  (answerByMetro) =>
  (request, response, next) => {
    if (!paths.some((path) => request.url.startsWith(path))) {
      answerByMetro(request, response, next);
      return;
    }
    if (isRefused(request)) {
      response.writeHead(403).end();
      return;
    }
    const { method, headers } = request;
    const forwarded = http.request(new URL(request.url, url), { method, headers }, (answer) => {
      response.writeHead(answer.statusCode, answer.headers);
      answer.pipe(response);
    });
    forwarded.on('error', () => response.destroy());
    request.pipe(forwarded);
  };
