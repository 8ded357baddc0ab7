import path from 'node:path';
import type { NativeSide } from './appRun';
import type { ExpoAnswers } from './expoModules';
import type { TurboAnswers } from './turboModules';

/** What a person does in the windows of the system's own. */
export type Person = {
  /** Or leaves a share sheet. */
  isSharing: boolean;
  /** What other apps were given. */
  shared: string[];
  sheetsLeft: number;
};

type SystemWindowsOptions = { person: Person; files: Map<string, Buffer> };

type SharedContent = { message?: string; urls?: string[]; saveToFiles?: boolean };
type PickerOptions = { preferredAssetRepresentationMode?: string };

const MEDIA_TYPES: Record<string, string> = {
  '.pdf': 'application/pdf',
  '.jpg': 'image/jpeg',
  '.heic': 'image/heic',
};

/** File pickers and share sheets. */
export function createSystemWindows(
  { os, windows }: NativeSide,
  { person, files }: SystemWindowsOptions,
): { turbo: TurboAnswers; expo: ExpoAnswers } {
  /** The answer comes as the window begins to leave. One that never came never answers. */
  const askPerson = <Answer>(getAnswer: () => Answer) =>
    new Promise<Answer>((resolve) => {
      const window = {};
      windows.open(window, () => {
        resolve(getAnswer());
        windows.close(window);
      });
    });

  const describeFile = (uri: string) => ({
    uri,
    mimeType: MEDIA_TYPES[path.extname(uri)],
    size: files.get(uri)?.length,
    fileSize: files.get(uri)?.length,
  });

  const pickFile = () =>
    askPerson(() => {
      const assets = [...files.keys()].map((uri) => ({
        ...describeFile(uri),
        name: path.basename(uri),
      }));
      return { canceled: false, assets };
    });

  /** An iPhone hands a picture over as it keeps it, unless it is asked for one that all can read. */
  const pickPicture = ({ preferredAssetRepresentationMode }: PickerOptions) =>
    askPerson(() => {
      const isAsKept = os === 'ios' && preferredAssetRepresentationMode !== 'compatible';
      const uri = `file:///pictures/shop${isAsKept ? '.heic' : '.jpg'}`;
      files.set(uri, Buffer.from('A picture'));
      return { canceled: false, assets: [{ ...describeFile(uri), fileName: path.basename(uri) }] };
    });

  const share = (text: string) =>
    askPerson(() => {
      if (person.isSharing) person.shared.push(text);
      else person.sheetsLeft += 1;
      return person.isSharing;
    });

  return {
    turbo: {
      RNShare: {
        async open({ message, urls, saveToFiles }: SharedContent) {
          const success = await share(message ?? readFile(urls?.[0]));
          // The sheet for files alone says nothing when it is swiped away.
          if (saveToFiles && !success) await new Promise(() => {});
          return { success, message: '' };
        },
      },
      ShareModule: {
        // Android doesn't tell whether the person went on.
        share: async ({ message }) => {
          await share(message);
          return { action: 'sharedAction' };
        },
      },
    },
    expo: {
      ExpoDocumentPicker: { getDocumentAsync: pickFile },
      ExponentImagePicker: { launchImageLibraryAsync: pickPicture },
    },
  };

  function readFile(uri = '') {
    const content = files.get(uri);
    if (!content) throw new Error(`There is no file "${uri}".`);
    return `${path.basename(uri)}: ${content}`;
  }
}
