/*
 * Lets the person pick one file from the phone's documents, gallery or camera, and brings each
 * result into the same record. Pictures in other formats than JPEG and PNG are converted on the
 * way. Camera openings are noted in a store that outlives the app's process, so that a photo taken
 * while Android closed the app can be claimed by the next request for the same medium. Gallery and
 * camera errors leave as a `CameraFailure`.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  getPendingResultAsync,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { openStore } from '../storage/keyValueStore';
import { showSystemWindow } from '../windows/systemWindow';
import type { CameraFailure, FileKind, FileSource, PickedFile } from './filePicker';

const MEDIA_TYPES = {
  image: ['image/jpeg', 'image/png'],
  video: ['video/*'],
  pdf: ['application/pdf'],
};

const CAMERA_FAILURES: Record<string, CameraFailure['code']> = {
  ERR_CAMERA_UNAVAILABLE_ON_SIMULATOR: 'camera_unavailable',
  ERR_MISSING_ACTIVITY_TO_HANDLE_INTENT: 'camera_unavailable',
  ERR_MISSING_CAMERA_PERMISSION: 'permission',
  ERR_USER_REJECTED_PERMISSIONS: 'permission',
};

const LONGEST_WAY_BACK = 10 * 60 * 1000;

/** When the camera was opened for a photo or a film that hasn't come yet. */
const cameraOpenings = openStore('cameraOpenings');

async function pickDocument(kinds: readonly FileKind[]): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: kinds.flatMap((kind) => MEDIA_TYPES[kind]) });
  const document = assets?.[0];
  // A cancelled dialog has no assets and gives undefined; otherwise the MIME type is copied to the
  // field that `PickedFile` expects.
  return document && { ...document, type: document.mimeType };
}

/**
 * Android may close the app behind the camera. The photo then waits for whoever asks for one next,
 * unless that is much later and most likely for something else.
 */
async function findLostPhoto(medium: string) {
  const openedAt = cameraOpenings.getString(medium);
  // Removed before any check, so that one opening can claim a waiting result only once.
  cameraOpenings.remove(medium);
  // An opening 4 minutes old (240,000 ms) still counts; one 11 minutes old (660,000 ms) is past
  // the limit of 600,000.
  if (!openedAt || Date.now() - Number(openedAt) > LONGEST_WAY_BACK) return undefined;
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? result : undefined;
}

async function launchCamera(options: ImagePickerOptions) {
  // Photos and films are noted under separate keys, so a request for one doesn't claim an opening
  // for the other.
  const medium = String(options.mediaTypes);
  const lostPhoto = await findLostPhoto(medium);
  if (lostPhoto) return lostPhoto;
  const { granted } = await requestCameraPermissionsAsync();
  // Shaped like the module's own errors, so that `pickMedium` turns it into 'permission'.
  if (!granted) throw { code: 'ERR_USER_REJECTED_PERMISSIONS' };
  // Has to be stored before the camera opens, since the app may not survive until the next line
  // finishes.
  cameraOpenings.set(medium, String(Date.now()));
  const result = await launchCameraAsync({ ...options, cameraType: CameraType.back });
  cameraOpenings.remove(medium);
  return result;
}

/** Phones keep their pictures in forms that few others read. */
async function makeReadable({ uri, name }: PickedFile): Promise<PickedFile> {
  const picture = await ImageManipulator.manipulate(uri).renderAsync();
  const copy = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  return {
    uri: copy.uri,
    name: name.replace(/\.\w+$/, '.jpg'),
    type: 'image/jpeg',
    size: new File(copy.uri).size,
  };
}

async function pickMedium(
  source: 'camera' | 'gallery',
  kinds: readonly FileKind[],
): Promise<PickedFile | undefined> {
  const isFilm = kinds.includes('video');
  const launch = source === 'camera' ? launchCamera : launchImageLibraryAsync;
  try {
    const { assets } = await launch({
      mediaTypes: isFilm ? 'videos' : 'images',
      quality: 1,
      // An iPhone can do by itself what `makeReadable` does.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    });
    const medium = assets?.[0];
    if (!medium) return undefined;
    const { uri, mimeType, fileSize } = medium;
    // An iPhone's camera gives its pictures no name.
    const name = medium.fileName ?? uri.slice(uri.lastIndexOf('/') + 1);
    const file = { uri, name, type: mimeType, size: fileSize };
    // An `image/heic` picture gets converted; films and files of unknown type pass unchanged.
    const isReadable = isFilm || !mimeType || MEDIA_TYPES.image.includes(mimeType);
    // Without `await`, a failed conversion would slip past the catch below.
    return isReadable ? file : await makeReadable(file);
  } catch (error) {
    // Errors with an unlisted code, or none, become 'others'.
    throw { code: CAMERA_FAILURES[(error as { code: string }).code] ?? 'others' };
  }
}

export async function pickFile(source: FileSource, kinds: readonly FileKind[]) {
  return showSystemWindow(() =>
    source === 'files' ? pickDocument(kinds) : pickMedium(source, kinds),
  );
}
