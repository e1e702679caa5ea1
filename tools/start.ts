import { createMockServer, createWorld } from '../mock-server/index.ts';
import { buildWebApp } from './build-app.ts';
import { sayWhereAndWho } from './demoUsers.ts';
import { choosePort } from './ports.ts';

const port = await choosePort();
const server = createMockServer({ world: createWorld(), staticFolder: buildWebApp(), port });
await server.listen();
sayWhereAndWho(port);
