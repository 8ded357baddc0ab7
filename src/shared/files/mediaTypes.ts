/** What people photograph, film and scan, by the ending of the file's name. */
const MEDIA_TYPES: Record<string, string> = {
  '3gp': 'video/3gpp',
  avi: 'video/x-msvideo',
  avif: 'image/avif',
  bmp: 'image/bmp',
  gif: 'image/gif',
  heic: 'image/heic',
  heif: 'image/heif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  m4v: 'video/x-m4v',
  mkv: 'video/x-matroska',
  mov: 'video/quicktime',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
  png: 'image/png',
  tif: 'image/tiff',
  tiff: 'image/tiff',
  webm: 'video/webm',
  webp: 'image/webp',
};

export function getMediaType(address: string): string | undefined {
  return MEDIA_TYPES[address.slice(address.lastIndexOf('.') + 1).toLowerCase()];
}
