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
    ({ who, email, password }) => `  ${email.padEnd(28)} ${password}   ${who}`,
  );
  console.log(`\nSign in as:\n${rows.join('\n')}\n\nOne-time codes and more: ${url}/sandbox`);
}

startSandbox({ port: Number(values.port), webFolder: values.web }).then(({ url }) => {
  console.log(`The sandbox runs at ${url}`);
  if (values.introduce) introduce(url);
});
