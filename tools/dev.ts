import { parseArgs } from 'node:util';
import { expo } from './build-app.ts';

const { values } = parseArgs({ options: { port: { type: 'string', default: '4200' } } });
process.exitCode =
  expo(['start', '--web', '--port', values.port], { stdio: 'inherit' }).status ?? 1;
