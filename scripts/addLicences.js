const { execFileSync } = require('node:child_process');
const path = require('node:path');
const { parseArgs } = require('node:util');

const { values } = parseArgs({
  strict: false,
  options: { 'bundle-output': { type: 'string' }, 'assets-dest': { type: 'string' } },
});

/** What lies in these goes into the phone's app. Its project names them when it asks for a release's scripts. */
const releaseFolders = {
  android: values['bundle-output'] && path.dirname(values['bundle-output']),
  ios: values['assets-dest'],
};

/** Puts the notices of what a phone's release is made of beside its scripts. */
exports.addLicences = (platform, modules) => {
  const folder = releaseFolders[platform];
  if (!folder) return;
  const licences = path.join(__dirname, 'licences.mjs');
  execFileSync(process.execPath, [licences, path.join(folder, 'licences.txt')], {
    input: JSON.stringify(modules),
  });
};
