/*
 * Turns letters into closed polygons, by reading the binary tables of a TrueType font directly.
 * readFont loads the file once and returns a function that keeps the buffer and the table
 * positions. For each letter that function looks up the shape's number, then its width and its
 * outlines. Simple shapes are decoded into contour points and their curves cut into short straight
 * lines, while composed shapes gather the outlines of their parts. Everything is divided by the
 * font's units per em at the end.
 */
import { readFileSync } from 'node:fs';

/** The corners of a closed line. */
export type Outline = { x: number; y: number }[];

/** In parts of the text's size, with y upwards from the line on which letters stand. */
type Letter = { width: number; outlines: Outline[] };

type ContourPoint = { x: number; y: number; isCorner: boolean };

const STEPS_OF_CURVE = 6;
/**
 * The bits up to SAME_Y belong to the flags of a point, the two after it to the flags of a part in
 * a composed letter. That is why 32 can occur twice.
 */
const SHORT_X = 2;
const SHORT_Y = 4;
const REPEATED = 8;
const SAME_X = 16;
const SAME_Y = 32;
const WIDE_OFFSETS = 1;
const MORE_PARTS = 32;

/** A point that is no corner pulls the line towards it. Between two such points lies a corner. */
function trace(contour: ContourPoint[]): Outline {
  // Two pulling points in a row have an implied corner halfway: (0, 0) and (10, 0) get one at (5,
  // 0). Afterwards each pulling point has corners on both sides, which the next step relies on.
  const points = contour.flatMap((point, index) => {
    const next = contour[(index + 1) % contour.length] ?? point;
    if (point.isCorner || next.isCorner) return [point];
    return [point, { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2, isCorner: true }];
  });
  return points.flatMap((point, index) => {
    if (point.isCorner) return [point];
    const from = points.at(index - 1) ?? point;
    const to = points[(index + 1) % points.length] ?? point;
    // Gives only the five points inside the curve, as its two corners are in the list already.
    // Halfway between (0, 0) and (10, 0), pulled by (5, 10), lies (5, 5).
    return Array.from({ length: STEPS_OF_CURVE - 1 }, (_, step) => {
      const part = (step + 1) / STEPS_OF_CURVE;
      const bend = (a: number, b: number, c: number) =>
        (1 - part) ** 2 * a + 2 * part * (1 - part) * b + part ** 2 * c;
      return { x: bend(from.x, point.x, to.x), y: bend(from.y, point.y, to.y) };
    });
  });
}

/** Reads the shapes of letters from a small TrueType font, such as the app's. */
export function readFont(file: string) {
  const font = readFileSync(file);
  // The directory starts after 12 bytes and has 16 for each table: the name comes first, the
  // position in the file at byte 8.
  const tables = new Map(
    Array.from({ length: font.readUInt16BE(4) }, (_, index) => {
      const entry = 12 + 16 * index;
      return [font.toString('latin1', entry, entry + 4), font.readUInt32BE(entry + 8)];
    }),
  );
  const find = (table: string) => tables.get(table) ?? 0;
  const size = font.readUInt16BE(find('head') + 18);
  const lastWidth = font.readUInt16BE(find('hhea') + 34) - 1;

  /** The number of a letter's shape; 0 is that of an unknown one. */
  function findShape(code: number) {
    // Takes the first map listed and reads it as format 4, with parallel arrays of range ends,
    // starts, shifts and offsets. The count read next is in bytes, twice the number of ranges,
    // hence the steps of 2.
    const map = find('cmap') + font.readUInt32BE(find('cmap') + 8);
    const ranges = font.readUInt16BE(map + 6);
    for (let range = 0; range < ranges; range += 2) {
      const end = map + 14 + range;
      // Ranges are sorted by their end, so the first one that ends at or after the code is the
      // only candidate.
      if (font.readUInt16BE(end) < code) continue;
      const start = font.readUInt16BE(end + 2 + ranges);
      if (start > code) return 0;
      const shift = font.readUInt16BE(end + 2 + 2 * ranges);
      const place = end + 2 + 3 * ranges;
      const offset = font.readUInt16BE(place);
      // An offset counts from the place where it is stored. Without one the code itself is
      // shifted, modulo 65,536: code 65 with shift 65,507 gives shape 36.
      const shape = offset ? font.readUInt16BE(place + offset + 2 * (code - start)) : code;
      return shape && (shape + shift) % 65_536;
    }
    return 0;
  }

  // Reads the short form of the table, which stores half of each position.
  const findPlace = (shape: number) => 2 * font.readUInt16BE(find('loca') + 2 * shape);

  function readOutlines(shape: number): Outline[] {
    // A shape that ends where it starts has no outline, as is usual for a space.
    if (findPlace(shape) === findPlace(shape + 1)) return [];
    const start = find('glyf') + findPlace(shape);
    const count = font.readInt16BE(start);
    // A negative count marks a composed shape. Both kinds begin after a header of 10 bytes.
    return count < 0 ? readParts(start + 10) : readContours(start + 10, count).map(trace);
  }

  /** Letters such as "é" are made of others. */
  function readParts(start: number): Outline[] {
    const flags = font.readUInt16BE(start);
    const isWide = flags & WIDE_OFFSETS;
    const x = isWide ? font.readInt16BE(start + 4) : font.readInt8(start + 4);
    const y = isWide ? font.readInt16BE(start + 6) : font.readInt8(start + 5);
    const part = readOutlines(font.readUInt16BE(start + 2)).map((outline) =>
      outline.map((point) => ({ x: point.x + x, y: point.y + y })),
    );
    return flags & MORE_PARTS ? [...part, ...readParts(start + (isWide ? 8 : 6))] : part;
  }

  function readContours(start: number, count: number) {
    const ends = Array.from({ length: count }, (_, index) => font.readUInt16BE(start + 2 * index));
    let place = start + 2 * count;
    // Skips the hinting instructions, whose length stands before them.
    place += 2 + font.readUInt16BE(place);
    const flags: number[] = [];
    while (flags.length <= (ends.at(-1) ?? -1)) {
      const flag = font.readUInt8(place++);
      // The byte after a repeated flag counts the further points: 3 means four points in all.
      const times = flag & REPEATED ? font.readUInt8(place++) + 1 : 1;
      for (let time = 0; time < times; time++) flags.push(flag);
    }
    // Coordinates are stored as steps from the point before. For a short step the second bit is
    // the sign; for a long one it means no change, and no bytes are stored.
    const readAxis = (short: number, same: number) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & short) {
          value += (flag & same ? 1 : -1) * font.readUInt8(place++);
        } else if (!(flag & same)) {
          value += font.readInt16BE(place);
          place += 2;
        }
        return value;
      });
    };
    const xs = readAxis(SHORT_X, SAME_X);
    // Has to follow the reading of x, since both move the same place forward and all x come first
    // in the file.
    const ys = readAxis(SHORT_Y, SAME_Y);
    const points = flags.map((flag, index) => ({
      x: xs[index] ?? 0,
      y: ys[index] ?? 0,
      isCorner: (flag & 1) === 1,
    }));
    // Each end is the index of a contour's last point: ends 3 and 7 give points 0 to 3 and 4 to 7.
    return ends.map((end, index) => points.slice((ends[index - 1] ?? -1) + 1, end + 1));
  }

  return function readLetter(letter: string): Letter {
    const shape = findShape(letter.codePointAt(0) ?? 0);
    // Shapes beyond the last listed width share that one.
    const width = font.readUInt16BE(find('hmtx') + 4 * Math.min(shape, lastWidth));
    return {
      width: width / size,
      outlines: readOutlines(shape).map((outline) =>
        outline.map(({ x, y }) => ({ x: x / size, y: y / size })),
      ),
    };
  };
}
