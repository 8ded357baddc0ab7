import { crc32, deflateSync } from 'node:zlib';

const SIGNATURE = Buffer.from('\x89PNG\r\n\x1A\n', 'latin1');
const INDEXED_COLOURS = 3;

function writeUint32(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

function createChunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([writeUint32(data.length), content, writeUint32(crc32(content))]);
}

type Mosaic = {
  /** For each stone, row by row, the number of its colour. */
  rows: number[][];
  /** Such as [255, 255, 255]. */
  colours: number[][];
  /** A stone's width and height in pixels. */
  stone: number;
};

export function createPng({ rows, colours, stone }: Mosaic) {
  const repeat = <Item>(items: Item[]) =>
    items.flatMap((item) => Array.from({ length: stone }, () => item));
  // Each line of pixels begins with how it was filtered: not at all.
  const lines = repeat(rows.map((row) => Buffer.from([0, ...repeat(row)])));
  const width = writeUint32((rows[0]?.length ?? 0) * stone);
  const height = writeUint32(lines.length);
  return Buffer.concat([
    SIGNATURE,
    createChunk('IHDR', Buffer.concat([width, height, Buffer.from([8, INDEXED_COLOURS, 0, 0, 0])])),
    createChunk('PLTE', Buffer.from(colours.flat())),
    createChunk('IDAT', deflateSync(Buffer.concat(lines))),
    createChunk('IEND', Buffer.alloc(0)),
  ]);
}
