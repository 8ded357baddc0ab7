import { parseArgs } from 'node:util';
import { startSandbox } from './server';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '0' },
    /** The folder of the built app, when it is not the usual one. */
    web: { type: 'string' },
  },
});

startSandbox({ port: Number(values.port), webFolder: values.web }).then(({ url }) => {
  console.log(`The sandbox runs at ${url}`);
});
