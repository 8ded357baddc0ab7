import { askStandIn } from '../standIns';

export type FileSource = 'camera' | 'gallery' | 'files';
export type FileKind = 'image' | 'video' | 'pdf';

export type PickedFile = {
  /** Where the file lies on the device; ends as the file's name does. */
  uri: string;
  name: string;
  type?: string;
  /** In bytes. */
  size?: number;
};

export type CameraFailure = { code: 'camera_unavailable' | 'permission' | 'others' };

const MEDIA_TYPES = { image: 'image/', video: 'video/', pdf: 'application/pdf' };

/** Opens the browser's own dialog, on phones the camera. */
function askForFile(accept: string, isCamera: boolean) {
  return new Promise<File | undefined>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.hidden = true;
    if (isCamera) input.capture = 'environment';
    const finish = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    document.body.append(input);
    input.click();
  });
}

/**
 * Lets the person choose one file of these kinds. Resolves without one when they
 * change their mind; rejects when there is none to be had, with a
 * `CameraFailure` when it was for the camera or the gallery.
 */
export async function pickFile(
  source: FileSource,
  kinds: readonly FileKind[],
): Promise<PickedFile | undefined> {
  const failure = source === 'camera' && (await askStandIn('cameraFailure', ''));
  if (failure) throw { code: failure };

  const types = kinds.map((kind) => MEDIA_TYPES[kind]);
  const accept = types.map((type) => (type.endsWith('/') ? `${type}*` : type)).join();
  const file = await askForFile(accept, source === 'camera');
  if (!file) return undefined;
  // The dialog also offers "all files".
  if (file.type && !types.some((type) => file.type.startsWith(type))) {
    throw new Error(`${file.type} was not asked for.`);
  }
  const uri = `${URL.createObjectURL(file)}#${encodeURIComponent(file.name)}`;
  return { uri, name: file.name, type: file.type, size: file.size };
}
