import { toQR } from 'toqr';
import { writeRupees } from '../world/money';
import { QR_CODES_PATH, writeUpiAddress } from '../world/qrCodes';
import type { MerchantRecord, QrCodeRecord } from '../world/records';
import type { Exchange } from './http';
import { createPicture } from './pngPicture';

const WIDTH = 720;
const HEIGHT = 1152;
const CODE = { size: 624, top: 240 };

const INK = [17, 27, 51] as const;
const TEXT = [22, 47, 86] as const;
const DETAIL = [86, 104, 132] as const;

/** A sign for the till: whose it is, the code on white paper, and what it asks for. */
function drawSign(code: QrCodeRecord, merchant: MerchantRecord) {
  const picture = createPicture(WIDTH, HEIGHT);
  const squares = [...toQR(writeUpiAddress(code, merchant))];
  const count = Math.sqrt(squares.length);
  const size = Math.floor(CODE.size / count);
  const left = Math.floor((WIDTH - size * count) / 2);
  squares.forEach((isDark, index) => {
    const row = Math.floor(index / count);
    if (isDark) {
      picture.fillSquare(left + size * (index % count), CODE.top + size * row, size, INK);
    }
  });
  const request = [code.amount && writeRupees(code.amount), code.description];
  picture.writeLine(code.name ?? merchant.name.display ?? '', 152, 68, TEXT);
  picture.writeLine('Scan to pay', 976, 56, TEXT);
  picture.writeLine(request.filter(Boolean).join(' · ') || 'with any UPI app', 1044, 34, DETAIL);
  return picture.encode();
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
  response.end(drawSign(code, merchant));
}
