import { createServer } from 'node:net';
import { parseArgs } from 'node:util';

/** The port that was asked for with --port, or the next free one, which is said. */
export async function choosePort() {
  const { values } = parseArgs({ options: { port: { type: 'string', default: '4200' } } });
  const wanted = Number(values.port);
  if (!Number.isInteger(wanted) || wanted < 1 || wanted > 65535) {
    console.error(`"${values.port}" is no port. Example: npm start -- --port 4300`);
    process.exit(1);
  }
  const port = await firstFreePort(wanted);
  if (port !== wanted) console.log(`Port ${wanted} is taken, so the app gets ${port}.`);
  return port;
}

export async function firstFreePort(from: number): Promise<number> {
  for (let port = from; port < from + 50; port += 1) if (await isFree(port)) return port;
  throw new Error(`No free port from ${from} on.`);
}

function isFree(port: number) {
  return new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
}
