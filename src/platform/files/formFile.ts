/**
 * Loads a device file's content from its address and appends it to a form under the record's own
 * type and name.
 */
export type DeviceFile = { uri: string; type: string; name: string };

export async function appendFile(form: FormData, name: string, file: DeviceFile) {
  const response = await fetch(file.uri);
  const content = new Blob([await response.blob()], { type: file.type });
  form.append(name, content, file.name);
}
