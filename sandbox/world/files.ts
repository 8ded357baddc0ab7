import { createId } from './ids';
import type { MerchantRecord } from './records';
import type { World } from './world';

const MEGABYTE = 1024 * 1024;
export const LARGEST_FILE = 50 * MEGABYTE;
const LARGEST_STORE = 100 * MEGABYTE;

const DOCUMENT = {
  largest: 25 * MEGABYTE,
  types: /^(image\/|application\/pdf$)/,
  typeFault: 'Only pictures and PDFs are read.',
};
/** What shows whose a bank account is may also be a film of a cheque. */
export const ACCOUNT_PROOF: typeof DOCUMENT = {
  largest: LARGEST_FILE,
  types: /^(video\/|image\/|application\/pdf$)/,
  typeFault: 'Only films, pictures and PDFs are read.',
};

/** Says what is wrong with a file, if anything is. */
export function findFault({ size, type }: File, { largest, types, typeFault } = DOCUMENT) {
  if (!size) return 'The file is empty.';
  if (size > largest) return 'The file is too large.';
  return types.test(type) ? undefined : typeFault;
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
