import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { type Os, packageSources } from './packageSources';

type Parameter = { optional?: boolean; typeAnnotation: { type: string } };
type Signature = { returnTypeAnnotation: { type: string }; params: Parameter[] };
type ParsedMethod = { name: string; typeAnnotation: Signature & { typeAnnotation?: Signature } };
type ParsedFile = { modules: Record<string, { spec?: { methods: ParsedMethod[] } }> };

type Method = { name: string; answersLater: boolean; params: Parameter[] };

const require = createRequire(__filename);
const { TypeScriptParser } = require('@react-native/codegen/lib/parsers/typescript/parser');
const { FlowParser } = require('@react-native/codegen/lib/parsers/flow/parser');

const OTHER_PHONE = { android: /IOS\.js$|\.ios\./, ios: /Android\.js$|\.android\./ };
/**
 * Finds `BlobModule` in `TurboModuleRegistry.getEnforcing<Spec>('BlobModule')`.
 */
const MODULE_NAME = /TurboModuleRegistry\s*\.\s*get\w*\s*<[^>]*>\s*\(\s*['"](\w+)/;

/** React Native makes native code from these files, so they say exactly what there is. */
function readSpecification(file: string): Method[] {
  const parser = file.endsWith('.ts') ? new TypeScriptParser() : new FlowParser();
  const { modules }: ParsedFile = parser.parseString(readFileSync(file, 'utf8'), file);
  const methods = Object.values(modules).flatMap(({ spec }) => spec?.methods ?? []);
  return methods.map(({ name, typeAnnotation }) => {
    // The signature may be wrapped in one more annotation, so the inner one is taken where it
    // exists.
    const { returnTypeAnnotation, params } = typeAnnotation.typeAnnotation ?? typeAnnotation;
    return { name, answersLater: returnTypeAnnotation.type === 'PromiseTypeAnnotation', params };
  });
}

/** One package is of the older kind, and its methods stand in Java only. */
const OLDER_MODULES = ['RNAppsFlyer', 'PCAppsFlyer'];
const JAVA_METHOD = /@ReactMethod\s+public void (\w+)\(([^)]*)/g;

function readOlderModule(): Method[] {
  const file = require.resolve(
    'react-native-appsflyer/android/src/main/java/com/appsflyer/reactnative/RNAppsFlyerModule.java',
  );
  return [...readFileSync(file, 'utf8').matchAll(JAVA_METHOD)].map(
    ([, name = '', params = '']) => ({
      name,
      answersLater: params.includes('Promise'),
      params: [],
    }),
  );
}

/**
 * `packageSources` lists Kotlin and Swift files too, which are passed over here, as are scripts
 * that don't look up a module.
 */
const specifications = packageSources.flatMap((file) => {
  if (!/\.(ts|js)$/.test(file)) return [];
  const name = readFileSync(file, 'utf8').match(MODULE_NAME)?.[1];
  return name ? [{ file, name }] : [];
});

function readMethods(os: Os, module: string) {
  if (OLDER_MODULES.includes(module)) return readOlderModule();
  // Several files may declare one module; their methods are put together, without those from files
  // named for the other system.
  return specifications
    .filter(({ file, name }) => name === module && !OTHER_PHONE[os].test(file))
    .flatMap(({ file }) => readSpecification(file));
}

const KINDS: Record<string, string> = {
  StringTypeAnnotation: 'string',
  NumberTypeAnnotation: 'number',
  DoubleTypeAnnotation: 'number',
  BooleanTypeAnnotation: 'boolean',
  FunctionTypeAnnotation: 'function',
  ObjectTypeAnnotation: 'object',
  GenericObjectTypeAnnotation: 'object',
};

/** Whether native code could take the arguments. */
function fits(params: Parameter[], args: unknown[]) {
  // Types missing from `KINDS` pass unchecked. For a string and an optional function, `['a']` fits
  // and `[1]` doesn't. Null passes for an object even where it isn't optional, because its
  // `typeof` is `object`.
  return params.every(({ optional, typeAnnotation }, index) => {
    const kind = KINDS[typeAnnotation.type];
    return !kind || typeof args[index] === kind || (optional && args[index] == null);
  });
}

/** What methods answer, by module and method; null for a module that the build leaves out. */
// biome-ignore lint/suspicious/noExplicitAny: each method takes what its specification says.
export type TurboAnswers = Record<string, Record<string, (...args: any[]) => unknown> | null>;

/** A module with all its methods; nothing when no package brings it, as on a phone. */
export function createTurboModule(
  os: Os,
  module: string,
  answers: TurboAnswers,
  onFault: (fault: string) => void,
) {
  const methods = readMethods(os, module);
  if (methods.length === 0 || answers[module] === null) return undefined;
  const known = answers[module] ?? {};
  // An answer for a method that the specification lacks would never be called, so a misspelt or
  // outdated name throws here.
  const invented = Object.keys(known).find(
    (name) => !methods.some((method) => method.name === name),
  );
  if (invented) throw new Error(`${module} has no method "${invented}".`);
  return Object.fromEntries(
    methods.map(({ name, answersLater, params }) => [
      name,
      (...args: unknown[]) => {
        // A misfit is only reported; the call still goes on.
        if (!fits(params, args)) onFault(`${module}.${name} can't take ${JSON.stringify(args)}`);
        const answer = known[name]?.(...args);
        // Methods without a given answer still keep their form: a promise of null, an empty object
        // for `getConstants`, or undefined.
        if (answersLater) return Promise.resolve(answer ?? null);
        return answer ?? (name === 'getConstants' ? {} : undefined);
      },
    ]),
  );
}
