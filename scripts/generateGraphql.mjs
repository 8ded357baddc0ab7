// Writes what the app takes from the server's schema: the joined SDL, from which
// gql.tada then makes the types behind graphql(), the enum tables, and where answers hold lists.
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import {
  buildSchema,
  getNamedType,
  isAbstractType,
  isEnumType,
  isListType,
  isNonNullType,
  isObjectType,
} from 'graphql';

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

const isPromisedList = ({ type }) => isNonNullType(type) && isListType(type.ofType);

/**
 * The lists that the types promise, below the name of the field that holds their record: a server
 * may call its types differently, and its fields not.
 */
function findListPlaces() {
  const places = {};
  const note = (place, type) => {
    const records = isAbstractType(type) ? schema.getPossibleTypes(type) : [type];
    const fields = records
      .filter(isObjectType)
      .flatMap((record) => Object.values(record.getFields()));
    const lists = fields.filter(isPromisedList).map(({ name }) => name);
    if (lists.length > 0) places[place] = [...new Set([...(places[place] ?? []), ...lists])];
  };
  note('data', schema.getQueryType());
  note('data', schema.getMutationType());
  for (const type of types.filter(isObjectType)) {
    for (const field of Object.values(type.getFields())) note(field.name, getNamedType(field.type));
  }
  return places;
}

const sdl = await readSchema();
const schema = buildSchema(sdl);
const types = Object.values(schema.getTypeMap()).filter(({ name }) => !name.startsWith('__'));

await mkdir(outputFolder, { recursive: true });
await writeFile(new URL('schema.graphql', outputFolder), sdl);
await writeFile(
  new URL('enums.ts', outputFolder),
  `${types.filter(isEnumType).map(writeEnumTable).join('\n\n')}\n`,
);
await writeFile(new URL('listPlaces.json', outputFolder), JSON.stringify(findListPlaces()));
