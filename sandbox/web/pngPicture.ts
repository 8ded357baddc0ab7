/*
 * Draws squares and lines of text into a buffer of pixels and packs it as a PNG. The drawing
 * methods and encode share that one buffer, so what is drawn later covers what was drawn before,
 * and encode gives the picture as it stands. Text becomes letter outlines from the font, scaled to
 * pixels; fill works out how much of each pixel they cover, and mix blends the colour in by that
 * share.
 */
import path from 'node:path';
import { crc32, deflateSync } from 'node:zlib';
import { type Outline, readFont } from './letters';

/** Red, green and blue. */
type Colour = readonly [number, number, number];

const readLetter = readFont(path.resolve(__dirname, '../../assets/fonts/TolvaneText-Bold.ttf'));

const WHITE = 255;
const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
/**
 * The end of the PNG header: eight bits a channel, colour type 2 for RGB without alpha, then the
 * standard compression, filtering and no interlacing.
 */
const EIGHT_BIT_COLOURS = [8, 2, 0, 0, 0];
const ROWS_IN_PIXEL = 4;

function writeChunk(name: string, content: Buffer) {
  // Leaves four blank bytes at each end, for the length and the checksum. The length counts the
  // content alone, while the checksum covers the name too.
  const chunk = Buffer.concat([Buffer.alloc(4), Buffer.from(name), content, Buffer.alloc(4)]);
  chunk.writeUInt32BE(content.length);
  chunk.writeUInt32BE(crc32(chunk.subarray(4, -4)), chunk.length - 4);
  return chunk;
}

/** Where a row enters and leaves a shape, from left to right. */
function findEdges(outlines: Outline[], y: number) {
  const crossings = outlines.flatMap((outline) =>
    outline.flatMap((from, index) => {
      const to = outline[(index + 1) % outline.length] ?? from;
      // An edge counts when just one of its ends is at or above the row. This skips level edges,
      // which would divide by zero below, and counts a corner shared by two edges once.
      if (from.y <= y === to.y <= y) return [];
      const x = from.x + ((y - from.y) / (to.y - from.y)) * (to.x - from.x);
      return [{ x, turn: from.y < to.y ? 1 : -1 }];
    }),
  );
  let turns = 0;
  return crossings
    .sort((one, other) => one.x - other.x)
    .flatMap(({ x, turn }) => {
      const wasInside = turns !== 0;
      turns += turn;
      // Keeps a crossing only where the count of turns leaves or reaches zero. Overlapping shapes
      // that count 1, 2, 1, 0 give two edges; a hole drawn the other way counts 1, 0, 1, 0 and
      // gives four.
      return wasInside === (turns !== 0) ? [] : [x];
    });
}

/** A white picture to draw on. Phones show PNG, and no SVG. */
export function createPicture(width: number, height: number) {
  const rowLength = 1 + 3 * width;
  const pixels = Buffer.alloc(rowLength * height, WHITE);
  // Each row begins with how it is packed: as it is.
  for (let y = 0; y < height; y++) pixels[y * rowLength] = 0;

  function mix(x: number, y: number, colour: Colour, share: number) {
    const place = y * rowLength + 1 + 3 * x;
    colour.forEach((part, index) => {
      const former = pixels[place + index] ?? WHITE;
      pixels[place + index] = Math.round(former + share * (part - former));
    });
  }

  function fill(outlines: Outline[], colour: Colour) {
    const ys = outlines.flat().map(({ y }) => y);
    for (let y = Math.floor(Math.min(...ys)); y < Math.max(...ys); y++) {
      // Shares are summed over all four rows before blending. Blending a quarter four times would
      // leave about a third of the former colour in a fully covered pixel.
      const shares = new Map<number, number>();
      for (let row = 0; row < ROWS_IN_PIXEL; row++) {
        const edges = findEdges(outlines, y + (row + 0.5) / ROWS_IN_PIXEL);
        for (let index = 0; index < edges.length; index += 2) {
          const [left = 0, right = 0] = edges.slice(index);
          for (let x = Math.floor(left); x < right; x++) {
            // A span from 2.25 to 4.5 covers 0.75 of pixel 2, all of pixel 3 and half of pixel 4.
            const covered = Math.min(right, x + 1) - Math.max(left, x);
            shares.set(x, (shares.get(x) ?? 0) + covered / ROWS_IN_PIXEL);
          }
        }
      }
      for (const [x, share] of shares) mix(x, y, colour, share);
    }
  }

  return {
    fillSquare(left: number, top: number, size: number, colour: Colour) {
      for (let y = top; y < top + size; y++)
        for (let x = left; x < left + size; x++) mix(x, y, colour, 1);
    },

    /** Writes a line in the middle, smaller where it would be too long. */
    writeLine(text: string, bottom: number, largestSize: number, colour: Colour) {
      const letters = [...text].map(readLetter);
      const length = letters.reduce((sum, letter) => sum + letter.width, 0);
      const size = Math.min(largestSize, (0.9 * width) / length);
      let left = (width - size * length) / 2;
      for (const letter of letters) {
        // Font heights grow upwards and picture rows downwards, so y is taken away from the
        // baseline.
        const place = ({ x, y }: Outline[number]) => ({ x: left + size * x, y: bottom - size * y });
        fill(
          letter.outlines.map((outline) => outline.map(place)),
          colour,
        );
        left += size * letter.width;
      }
    },

    encode() {
      const header = Buffer.from([...Array(8).fill(0), ...EIGHT_BIT_COLOURS]);
      header.writeUInt32BE(width);
      header.writeUInt32BE(height, 4);
      return Buffer.concat([
        SIGNATURE,
        writeChunk('IHDR', header),
        writeChunk('IDAT', deflateSync(pixels)),
        writeChunk('IEND', Buffer.of()),
      ]);
    },
  };
}
