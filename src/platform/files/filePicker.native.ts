import { getDocumentAsync } from 'expo-document-picker';
import {
  CameraType,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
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

async function pickDocument(kinds: readonly FileKind[]): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: kinds.flatMap((kind) => MEDIA_TYPES[kind]) });
  const document = assets?.[0];
  return document && { ...document, type: document.mimeType };
}

async function launchCamera(options: ImagePickerOptions) {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw { code: 'ERR_USER_REJECTED_PERMISSIONS' };
  return launchCameraAsync({ ...options, cameraType: CameraType.back });
}

async function pickMedium(
  source: 'camera' | 'gallery',
  kinds: readonly FileKind[],
): Promise<PickedFile | undefined> {
  const mediaTypes = kinds.includes('video') ? 'videos' : 'images';
  const launch = source === 'camera' ? launchCamera : launchImageLibraryAsync;
  try {
    const { assets } = await launch({
      mediaTypes,
      quality: 1,
      // An iPhone keeps its pictures in a form that few others read.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    });
    const medium = assets?.[0];
    if (!medium) return undefined;
    const { uri, mimeType, fileSize } = medium;
    // An iPhone's camera gives its pictures no name.
    const name = medium.fileName ?? uri.slice(uri.lastIndexOf('/') + 1);
    return { uri, name, type: mimeType, size: fileSize };
  } catch (error) {
    throw { code: CAMERA_FAILURES[(error as { code: string }).code] ?? 'others' };
  }
}

export async function pickFile(source: FileSource, kinds: readonly FileKind[]) {
  return showSystemWindow(() =>
    source === 'files' ? pickDocument(kinds) : pickMedium(source, kinds),
  );
}
