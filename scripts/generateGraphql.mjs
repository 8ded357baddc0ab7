// Writes what the app takes from the server's schema: the joined SDL, from which
// gql.tada then makes the types behind graphql(), and the enum tables.
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { buildSchema, isEnumType } from 'graphql';

const schemaFolder = new URL('../sandbox/schema/', import.meta.url);
const outputFolder = new URL('../src/graphql/generated/', import.meta.url);

// The app's tables keep an older spelling of these two.
const TABLE_NAMES = { QRCodeTypeEnum: 'QrCodeTypeEnum', QRCodeUsageEnum: 'QrCodeUsageEnum' };

async function readSchema() {
  const files = (await readdir(schemaFolder)).filter((file) => file.endsWith('.graphql')).sort();
  const texts = await Promise.all(
    files.map((file) => readFile(new URL(file, schemaFolder), 'utf8')),
  );
  return texts.join('\n');
}

function writeEnumTable(type) {
  const name = TABLE_NAMES[type.name] ?? type.name;
  const members = type.getValues().map((value) => `  ${value.name}: '${value.name}',`);
  return [
    `export const ${name} = {`,
    ...members,
    '} as const;',
    `export type ${name} = keyof typeof ${name};`,
  ].join('\n');
}

const sdl = await readSchema();
const enums = Object.values(buildSchema(sdl).getTypeMap()).filter(
  (type) => isEnumType(type) && !type.name.startsWith('__'),
);

await mkdir(outputFolder, { recursive: true });
await writeFile(new URL('schema.graphql', outputFolder), sdl);
await writeFile(new URL('enums.ts', outputFolder), `${enums.map(writeEnumTable).join('\n\n')}\n`);
