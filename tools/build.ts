import { join } from 'node:path';
import { buildWebApp, expo, ROOT } from './build-app.ts';

buildWebApp();
console.log('Bundling it for phones.');
expo(['export', '--platform', 'android', '--output-dir', join(ROOT, 'app/dist/android')]);
