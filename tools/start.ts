import { createMockServer, createWorld } from '../mock-server/index.ts';
import { buildWebApp } from './build-app.ts';
import { sayWhereAndWho } from './demoUsers.ts';
import { chooseAddress } from './ports.ts';

const address = await chooseAddress();
const staticFolder = buildWebApp();
await createMockServer({ world: createWorld(), staticFolder, ...address }).listen();
sayWhereAndWho(address.port);
