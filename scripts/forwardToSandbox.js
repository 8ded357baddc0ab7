const http = require('node:http');

const THIS_MACHINE = ['127.0.0.1', '::1', '::ffff:127.0.0.1'];
const DESK = '/sandbox';

/** Has Metro's server hand on what the sandbox answers, so that the app finds both at one address. */
exports.forwardToSandbox =
  ({ url, paths }) =>
  (answerByMetro) =>
  (request, response, next) => {
    const { method, headers, socket } = request;
    const address = new URL(`${url}${request.url}`);
    const isFor = (path) => address.pathname.startsWith(path);
    if (!paths.some(isFor)) {
      answerByMetro(request, response, next);
      return;
    }
    // The desk can do anything, so nobody outside this machine may reach it.
    if (isFor(DESK) && !THIS_MACHINE.includes(socket.remoteAddress)) {
      response.writeHead(403).end();
      return;
    }
    const forwarded = http.request(address, { method, headers }, (answer) => {
      response.writeHead(answer.statusCode, answer.headers);
      answer.pipe(response);
    });
    // A browser would try once more by itself if the connection were only cut.
    forwarded.on('error', () => response.socket?.end('This is no HTTP answer.\r\n\r\n'));
    request.pipe(forwarded);
  };
