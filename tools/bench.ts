import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { openBrowser } from '../journeys/support/browser.ts';
import { createMockServer, createWorld } from '../mock-server/index.ts';
import { measureEngine } from './bench/engine.ts';
import { measureFields } from './bench/fields.ts';
import { measureHistory } from './bench/history.ts';
import { measureRenders } from './bench/renders.ts';
import { print } from './bench/report.ts';
import { measureSize } from './bench/size.ts';
import { measureStart } from './bench/start.ts';
import { buildGallery, buildWebApp, expo, ROOT } from './build-app.ts';

const app = buildWebApp();
const floor = join(ROOT, 'tools/bench/empty-app/dist');
rmSync(floor, { recursive: true, force: true });
expo(['export', '--platform', 'web', '--output-dir', floor], 'tools/bench/empty-app');
print('Size', measureSize(app, floor));

const browser = await openBrowser();
const world = createWorld();
const firm = createMockServer({ world, staticFolder: app });
const gallery = createMockServer({ world, staticFolder: buildGallery() });
const empty = createMockServer({ world, staticFolder: floor });
const origin = `http://localhost:${await firm.listen()}`;
const emptyOrigin = `http://localhost:${await empty.listen()}`;

print('Start, processor four times slower', await measureStart(browser, origin, emptyOrigin));
print(
  'Fields, processor four times slower',
  await measureFields(browser, `http://localhost:${await gallery.listen()}`),
);
print('The client with 12 accounts and 20,000 transactions', await measureHistory(browser, origin));
print(
  'Components drawn anew on a screen that stays as it is',
  await measureRenders(browser, origin),
);

print('Rules of an order, in Node', await measureEngine());

await browser.close();
await firm.close();
await empty.close();
await gallery.close();
