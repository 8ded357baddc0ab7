import type { DeviceFile } from './formFile';

export async function appendFile(form: FormData, name: string, file: DeviceFile) {
  // Phones read the file from its place while sending; their forms take the record as it is.
  form.append(name, file as unknown as Blob);
}
