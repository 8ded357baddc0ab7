const { existsSync } = require('node:fs');
const path = require('node:path');
const { android, ios } = require('../app.json').expo;

const isHere = ({ googleServicesFile }) =>
  existsSync(path.join(__dirname, '..', googleServicesFile));

/** Whether the company's file from Firebase is here that a phone's build for merchants needs. */
exports.hasFirebaseFile = { android: isHere(android), ios: isHere(ios) };
