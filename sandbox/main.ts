import { parseArgs } from 'node:util';
import { demoSignIns } from './demoSignIns';
import { startSandbox } from './server';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '0' },
    /** The folder of the built app, when it is not the usual one. */
    web: { type: 'string' },
    /** Prints who can sign in. */
    introduce: { type: 'boolean', default: false },
  },
});

function introduce(url: string) {
  const rows = Object.values(demoSignIns).map(
    ({ who, email, phone, password }) =>
      `  ${(password ? email : phone).padEnd(28)} ${password.padEnd(12)} ${who}`,
  );
  console.log(
    `\nOpen ${url}/sandbox: the app on a phone, and beside it all that is behind the app.` +
      `\nThe app alone is at ${url}.\n\nSign in there by one press, or as:\n${rows.join('\n')}`,
  );
}

startSandbox({ port: Number(values.port), webFolder: values.web }).then(({ url }) => {
  if (values.introduce) introduce(url);
  else console.log(`The sandbox runs at ${url}`);
});
