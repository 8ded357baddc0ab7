import type { ExpoAnswers } from './expoModules';
import type { Os } from './packageSources';

const PUBLIC_FOLDERS = 'file:///storage/';

type FileSystemOptions = {
  os: Os;
  files: Map<string, Buffer>;
  /** Those in public folders that Android knows as this installation's. */
  ownFiles: Set<string>;
};

/** What the app itself reads and writes on the phone's disk. */
export function createFileSystem({ os, files, ownFiles }: FileSystemOptions): ExpoAnswers {
  class FileSystemFile {
    constructor(readonly uri: string) {}
    validatePath() {}

    get size() {
      return files.get(decodeURI(this.uri))?.length ?? 0;
    }

    write(text: string) {
      const place = decodeURI(this.uri);
      const isPublic = os === 'android' && place.startsWith(PUBLIC_FOLDERS);
      if (isPublic && !ownFiles.has(place)) {
        const message = `Missing 'READ' permission for accessing the file.`;
        throw Object.assign(new Error(message), { code: 'ERR_INVALID_PERMISSION' });
      }
      files.set(place, Buffer.from(text));
    }

    delete() {
      files.delete(decodeURI(this.uri));
    }
  }

  class FileSystemDirectory extends FileSystemFile {
    /** One that is there already stays whose it was. */
    createFile(name: string) {
      const uri = `${this.uri}/${name}`;
      if (!files.has(uri)) ownFiles.add(uri);
      return new FileSystemFile(uri);
    }
  }

  return { FileSystem: { cacheDirectory: 'file:///caches', FileSystemDirectory, FileSystemFile } };
}
