import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Figure } from './report.ts';

/** What a browser has to fetch, compressed: the page with its scripts, and every file there is. */
export function measureSize(app: string, floor: string): Figure[] {
  const [mine, empty] = [sizes(app), sizes(floor)];
  return [
    { name: 'First load, gzip', value: mine.first, floor: empty.first, unit: 'kB' },
    { name: 'All files, gzip', value: mine.all, floor: empty.all, unit: 'kB' },
  ];
}

function sizes(folder: string) {
  const compressed = (file: string) => gzipSync(readFileSync(join(folder, file))).length / 1000;
  const sum = (files: string[]) => files.reduce((total, file) => total + compressed(file), 0);
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="\/([^"]+)"/g)].flatMap(([, file]) => file ?? []);
  const files = globSync('**/*.*', { cwd: folder, exclude: ['.sources', '**/*.map'] });
  return { first: sum(['index.html', ...scripts]), all: sum(files) };
}
