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

/** Android closes the app behind the camera where memory is short, and keeps the photo for it. */
export type Camera = { closesApp: boolean; lostPhoto?: object };

type SystemWindowsOptions = {
  person: Person;
  camera: Camera;
  files: Map<string, Buffer>;
  restart: () => void;
};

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
  { person, camera, files, restart }: SystemWindowsOptions,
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

  const handOver = (uri: string) => {
    files.set(uri, Buffer.from('A picture'));
    return { canceled: false, assets: [{ ...describeFile(uri), fileName: path.basename(uri) }] };
  };

  /** Phones hand a picture over as they keep it; an iPhone can be asked for one that all can read. */
  const pickPicture = ({ preferredAssetRepresentationMode }: PickerOptions) =>
    askPerson(() => {
      const isAsKept = os === 'android' || preferredAssetRepresentationMode !== 'compatible';
      return handOver(`file:///pictures/shop${isAsKept ? '.heic' : '.jpg'}`);
    });

  async function takePhoto() {
    const photo = await askPerson(() => handOver('file:///caches/photo.jpg'));
    if (!camera.closesApp) return photo;
    camera.lostPhoto = photo;
    restart();
    return new Promise(() => {});
  }

  function takeLostPhoto() {
    const { lostPhoto = null } = camera;
    camera.lostPhoto = undefined;
    return lostPhoto;
  }

  /** It only copies pictures into another form. */
  const manipulate = (uri: string) => ({
    renderAsync: async () => ({
      async saveAsync({ format }: { format: string }) {
        const copy = `file:///caches/copy.${format}`;
        files.set(copy, files.get(uri) ?? Buffer.of());
        return { uri: copy };
      },
    }),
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
      ExpoImageManipulator: { manipulate },
      ExponentImagePicker: {
        launchImageLibraryAsync: pickPicture,
        requestCameraPermissionsAsync: async () => ({ granted: true }),
        launchCameraAsync: takePhoto,
        getPendingResultAsync: async () => takeLostPhoto(),
      },
    },
  };

  function readFile(uri = '') {
    const content = files.get(uri);
    if (!content) throw new Error(`There is no file "${uri}".`);
    return `${path.basename(uri)}: ${content}`;
  }
}
