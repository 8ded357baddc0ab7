/*
 * Prepares a picked file for sending; its type comes from the address, else the name, else the
 * bare 'image'.
 */
import type { UploadFile } from '#/graphql/graphql';
import { os } from '#/platform/os';
import { getMediaType } from './mediaTypes';

/** A picked file as a mutation's variable. */
export function getUploadFile({ uri, name }: Pick<UploadFile, 'uri' | 'name'>): UploadFile {
  return {
    uri: os === 'android' ? uri : uri.replace('file://', ''),
    type: getMediaType(uri) ?? getMediaType(name) ?? 'image',
    name,
  };
}
