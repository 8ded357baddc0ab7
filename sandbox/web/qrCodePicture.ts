/*
 * Serves a merchant's payment code as a printable PNG sign. The id in the address leads to the
 * code, and the code to its merchant; if either is missing, the answer is 404. The sign is put
 * together as SVG, from text lines and one path for the dark squares, and then rendered with the
 * bundled font alone.
 */
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { toQR } from 'toqr';
import { writeRupees } from '../world/money';
import { QR_CODES_PATH, writeUpiAddress } from '../world/qrCodes';
import type { MerchantRecord, QrCodeRecord } from '../world/records';
import type { Exchange } from './http';
import { escapeHtml } from './page';

const WIDTH = 720;
const HEIGHT = 1152;
const CODE = { size: 624, left: 48, top: 240 };

const FONT = {
  fontFiles: [path.resolve(__dirname, '../../assets/fonts/TolvaneText-Bold.ttf')],
  loadSystemFonts: false,
};

function drawCode(text: string) {
  const squares = [...toQR(text)];
  const size = Math.sqrt(squares.length);
  // Squares come row by row in one list, so with 25 to a row, index 52 is column 2, row 2, and
  // draws M2 2h1v1h-1z. The transform then scales these units to the code's size.
  const dark = squares.flatMap((isDark, index) =>
    isDark ? `M${index % size} ${Math.floor(index / size)}h1v1h-1z` : [],
  );
  return `<path fill="#111b33" shape-rendering="crispEdges" d="${dark.join('')}"
    transform="translate(${CODE.left} ${CODE.top}) scale(${CODE.size / size})" />`;
}

/** A line in the middle, smaller where it would be too long. */
function drawLine(text: string, y: number, size: number, colour = '#162f56') {
  // Estimates the width from the number of characters: the limit is 1123.2 divided by the length,
  // so 40 characters get at most 28.08, and a size of 68 shrinks from 17 characters on.
  const fitting = Math.min(size, (1.8 * CODE.size) / text.length);
  return `<text x="${WIDTH / 2}" y="${y}" font-size="${fitting}" fill="${colour}">${escapeHtml(text)}</text>`;
}

/** A sign for the till: whose it is, the code on white paper, and what it asks for. */
function drawSign(code: QrCodeRecord, merchant: MerchantRecord) {
  // A code without an amount or description leaves a falsy entry, which is filtered out below;
  // with neither, the sign names any UPI app instead.
  const request = [code.amount && writeRupees(code.amount), code.description];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" text-anchor="middle">
    <path fill="#fff" d="M0 0h${WIDTH}v${HEIGHT}H0z" />
    ${drawLine(code.name ?? merchant.name.display ?? '', 152, 68)}
    ${drawCode(writeUpiAddress(code, merchant))}
    ${drawLine('Scan to pay', 976, 56)}
    ${drawLine(request.filter(Boolean).join(' · ') || 'with any UPI app', 1044, 34, '#566884')}
  </svg>`;
}

export function serveQrCode({ response, url, world }: Exchange) {
  const id = url.pathname.slice(QR_CODES_PATH.length).replace('.png', '');
  const code = world.qrCodes.find((candidate) => candidate.id === id);
  const merchant = world.merchants.find((candidate) => candidate.id === code?.merchantId);
  if (!code || !merchant) {
    response.writeHead(404).end();
    return;
  }
  // Phones show PNG, and no SVG.
  const sign = new Resvg(drawSign(code, merchant), { font: FONT }).render();
  response.writeHead(200, { 'Content-Type': 'image/png' });
  response.end(sign.asPng());
}
