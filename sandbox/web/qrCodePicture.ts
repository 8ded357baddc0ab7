import { toQR } from 'toqr';
import { QR_CODES_PATH, writeUpiAddress } from '../world/qrCodes';
import type { Exchange } from './http';
import { createPng } from './png';

const NIGHT = [17, 27, 51];
const WHITE = [255, 255, 255];

/** In squares of the code: cameras need white around it. */
const PAPER_EDGE = 4;

/** A sign for the till: the code on white paper, on a ground that may be cut at any side. */
function drawSign(text: string) {
  const squares = toQR(text);
  const size = Math.sqrt(squares.length);
  const paper = size + 2 * PAPER_EDGE;
  const width = Math.round(paper * 1.4);
  const height = Math.round(width * 1.6);
  const left = Math.floor((width - paper) / 2);
  const top = Math.floor((height - paper) / 2);

  const rows = Array.from({ length: height }, () => Array<number>(width).fill(0));
  for (let row = 0; row < paper; row += 1) rows[top + row]?.fill(1, left, left + paper);
  squares.forEach((isDark, index) => {
    const row = rows[top + PAPER_EDGE + Math.floor(index / size)];
    if (row && isDark) row[left + PAPER_EDGE + (index % size)] = 0;
  });
  return createPng({ rows, colours: [NIGHT, WHITE], stone: 12 });
}

export function serveQrCode({ response, url, world }: Exchange) {
  const id = url.pathname.slice(QR_CODES_PATH.length).replace('.png', '');
  const code = world.qrCodes.find((candidate) => candidate.id === id);
  const merchant = world.merchants.find((candidate) => candidate.id === code?.merchantId);
  if (!code || !merchant) {
    response.writeHead(404).end();
    return;
  }
  response.writeHead(200, { 'Content-Type': 'image/png' });
  response.end(drawSign(writeUpiAddress(code, merchant)));
}
