import { createId } from './ids';
import type { MerchantRecord } from './records';
import type { World } from './world';

const MEGABYTE = 1024 * 1024;
const LARGEST_DOCUMENT = 25 * MEGABYTE;
/** Videos, which also prove a bank account, may be larger than documents. */
export const LARGEST_FILE = 50 * MEGABYTE;
const LARGEST_STORE = 100 * MEGABYTE;

/** Says what is wrong with a document, if anything is. */
export function findFault({ size, type }: File) {
  if (!size) return 'The file is empty.';
  if (size > LARGEST_DOCUMENT) return 'The file is too large.';
  return /^(image|application\/pdf$)/.test(type) ? undefined : 'Only pictures and PDFs are read.';
}

/** Keeps what a merchant has uploaded, and gives it an id. The oldest files make room for it. */
export function keepFile({ files }: World, { id: merchantId }: MerchantRecord, file: File) {
  const id = createId('file_');
  files.set(id, { merchantId, file });
  let size = [...files.values()].reduce((total, kept) => total + kept.file.size, 0);
  for (const [oldestId, oldest] of files) {
    if (size <= LARGEST_STORE) break;
    files.delete(oldestId);
    size -= oldest.file.size;
  }
  return id;
}

export function dropFile({ files }: World, { id: merchantId }: MerchantRecord, id: string) {
  if (files.get(id)?.merchantId === merchantId) files.delete(id);
}
