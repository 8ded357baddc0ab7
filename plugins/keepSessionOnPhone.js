/**
 * Keeps what the app stores out of backups and out of transfers to another phone. For Android it
 * writes a file of rules into the generated project and points the manifest at it; for iPhones it
 * adds Swift code to the app delegate that marks a folder as excluded. The three steps wrap one
 * configuration in turn, and each does its work when the native project is written.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
} = require('expo/config-plugins');

/**
 * The path "." takes in the whole of a domain. The device_ domains belong to device-protected
 * storage, which the plain names don't cover.
 */
const EXCLUSIONS = [
  'root',
  'file',
  'database',
  'sharedpref',
  'external',
  'device_root',
  'device_file',
  'device_database',
  'device_sharedpref',
]
  .map((domain) => `    <exclude domain="${domain}" path="." />`)
  .join('\n');

/**
 * Android reads the two sections separately, so the list has to stand in both.
 */
const EXTRACTION_RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${EXCLUSIONS}
  </cloud-backup>
  <device-transfer>
${EXCLUSIONS}
  </device-transfer>
</data-extraction-rules>
`;

const writeExtractionRules = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      // The manifest refers to this file by its name without the ending, so the two must change
      // together.
      writeFileSync(path.join(folder, 'data_extraction_rules.xml'), EXTRACTION_RULES);
      return mod;
    },
  ]);

/** Libraries may bring rules of their own, and the app's must win. */
const refuseAndroidBackups = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    attributes['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    // Android's manifest merger stops when a library sets another value, unless the attribute is
    // named here.
    attributes['tools:replace'] = 'android:allowBackup,android:dataExtractionRules';
    return mod;
  });

/** The folder is the one in which react-native-mmkv keeps its stores. */
const LEAVE_STORES_OUT = `    var stores = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      .appendingPathComponent("mmkv", isDirectory: true)
    try? FileManager.default.createDirectory(at: stores, withIntermediateDirectories: true)
    var storeValues = URLResourceValues()
    storeValues.isExcludedFromBackup = true
    try? stores.setResourceValues(storeValues)`;

const refuseIphoneBackups = (config) =>
  withAppDelegate(config, (mod) => {
    // The tag marks the added block, so a second run doesn't add it twice. Offset 0 puts it above
    // the anchor's line, and the merge throws if no line matches.
    const { contents } = CodeGenerator.mergeContents({
      tag: 'stores-stay-out-of-backups',
      src: mod.modResults.contents,
      newSrc: LEAVE_STORES_OUT,
      anchor: /let delegate = ReactNativeDelegate\(\)/,
      offset: 0,
      comment: '//',
    });
    mod.modResults.contents = contents;
    return mod;
  });

/** Backups and moves to a new phone would take along the session of whoever is signed in. */
module.exports = (config) =>
  refuseIphoneBackups(refuseAndroidBackups(writeExtractionRules(config)));
