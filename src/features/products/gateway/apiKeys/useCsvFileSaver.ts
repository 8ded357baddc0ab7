import { saveTextFile } from '#/platform/files/saveTextFile';
import { useWork } from '#/shared/requests/useWork';

interface CsvFile {
  headers: string[];
  /** Each record's values, in the order of its fields, make a row. */
  data: Record<string, string>[];
  /** Without its ending. */
  fileName: string;
}

/** Values aren't quoted, so none may contain a comma or a line break. */
function writeCsv({ headers, data }: CsvFile) {
  const rows = [headers, ...data.map((record) => Object.values(record))];
  return rows.map((row) => `${row.join(',')}\n`).join('');
}

async function saveCsv(file: CsvFile) {
  const { headers, data, fileName } = file;
  try {
    if (!headers.length || !data.length || !fileName) {
      throw new Error('Either of the headers, data, fileName did not pass props validation');
    }
    const isKept = await saveTextFile(`${fileName}.csv`, writeCsv(file));
    return { end: 'DONE' as const, result: isKept };
  } catch (error) {
    return { end: 'NOT_DONE' as const, message: (error as Error).message };
  }
}

interface CsvFileSaverOptions {
  onSuccess: () => void;
  onError: (error: { message: string }) => void;
}

/** Saves one table at a time among the person's downloads. Whoever leaves that has neither end. */
export function useCsvFileSaver({ onSuccess, onError }: CsvFileSaverOptions) {
  const { start, isUnderWay } = useWork(saveCsv, {
    subject: null,
    onSuccess: (isKept) => isKept && onSuccess(),
    onFailure: onError,
  });
  return { saveToCsv: start, isSaving: isUnderWay };
}
