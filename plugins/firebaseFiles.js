const { existsSync } = require('node:fs');
const path = require('node:path');
const { android, ios } = require('../app.json').expo;

/** Whether the company's files from Firebase are here, which a build for merchants needs. */
exports.hasFirebaseFiles = [android, ios].every(({ googleServicesFile }) =>
  existsSync(path.join(__dirname, '..', googleServicesFile)),
);
