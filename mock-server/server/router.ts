import type { Reply } from './reply.ts';
import type { ClientRequest, FirmRequest } from './request.ts';

type Answer = Reply | Promise<Reply>;

export type Route = {
  method: string;
  pattern: RegExp;
  names: string[];
  /** Who may ask: everybody, or a client with a valid bearer token. */
} & (
  | { isOpen: true; answer: (request: FirmRequest) => Answer }
  | { isOpen: false; answer: (request: ClientRequest) => Answer }
);

function compile(line: string) {
  const [method = '', path = ''] = line.split(' ');
  const names: string[] = [];
  const source = path.replace(/[.]/g, '\\.').replace(/\{(\w+)\}/g, (_, name: string) => {
    names.push(name);
    return '([^/]+)';
  });
  return { method, names, pattern: new RegExp(`^${source}$`) };
}

type Routes<Request> = Record<string, (request: Request) => Answer>;

/** Routes such as "GET /accounts/{key}" that anybody may call. */
export const openRoutes = (base: string, routes: Routes<FirmRequest>): Route[] =>
  Object.entries(routes).map(([line, answer]) => ({
    ...compile(line.replace(' ', ` ${base}`)),
    isOpen: true,
    answer,
  }));

/** Routes of the signed-in client's own records. */
export const clientRoutes = (base: string, routes: Routes<ClientRequest>): Route[] =>
  Object.entries(routes).map(([line, answer]) => ({
    ...compile(line.replace(' ', ` ${base}`)),
    isOpen: false,
    answer,
  }));

export function findRoute(routes: Route[], method: string, path: string) {
  for (const route of routes) {
    if (route.method !== method) continue;
    const match = route.pattern.exec(path);
    if (!match) continue;
    const params = route.names.map((name, index) => [
      name,
      decodeURIComponent(match[index + 1] ?? ''),
    ]);
    return { route, params: Object.fromEntries(params) as Record<string, string> };
  }
  return undefined;
}

export type FoundRoute = NonNullable<ReturnType<typeof findRoute>>;
