export type Reply = {
  status: number;
  headers?: Record<string, string | string[]>;
  /** Objects and lists go out as JSON. */
  body?: unknown;
};

/** Thrown by a route: the client is told the reason. */
export class Refusal extends Error {
  readonly status: number;
  readonly details: Record<string, unknown>;

  constructor(status: number, reason: string, details: Record<string, unknown> = {}) {
    super(reason);
    this.status = status;
    this.details = details;
  }
}

export const ok = (body?: unknown, headers?: Reply['headers']): Reply => ({
  status: body === undefined ? 204 : 200,
  body,
  headers,
});

export const refuse = (reason: string): never => {
  throw new Refusal(400, reason);
};

export const redirect = (to: string, headers?: Reply['headers']): Reply => ({
  status: 302,
  headers: { ...headers, Location: to },
});

export const html = (body: string, status = 200, headers?: Reply['headers']): Reply => ({
  status,
  body,
  headers: { ...headers, 'Content-Type': 'text/html; charset=utf-8' },
});

/** As it goes over the wire. */
export function encode({ headers, body }: Reply) {
  const isPlain = body === undefined || typeof body === 'string' || Buffer.isBuffer(body);
  const type = isPlain ? {} : { 'Content-Type': 'application/json; charset=utf-8' };
  return {
    headers: { 'Cache-Control': 'no-store', ...type, ...headers },
    content: isPlain ? body : JSON.stringify(body),
  };
}
