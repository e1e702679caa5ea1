import { join } from 'node:path';
import { buildWebApp, expo, ROOT } from './build-app.ts';

buildWebApp();
const phone = expo([
  'export',
  '--platform',
  'android',
  '--output-dir',
  join(ROOT, 'app/dist/android'),
]);
process.exitCode = phone.status ?? 1;
