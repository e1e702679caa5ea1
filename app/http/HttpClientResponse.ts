type Body = Record<string, unknown>;

/** A record type that a reply is turned into. */
type RecordType<Instance> = {
  new (): Instance;
  /** Takes these properties and drops every other one. */
  only?: readonly string[];
  /** How the value of a property is converted. */
  convert?: Readonly<Record<string, (value: unknown) => unknown>>;
};

export class HttpClientResponse {
  readonly statusCode: number;
  readonly data: unknown;

  constructor(statusCode: number, data: unknown) {
    this.statusCode = statusCode;
    this.data = data;
  }

  hasStatus(code: number) {
    return this.statusCode === code;
  }

  getRawData() {
    return this.data;
  }

  getData<Instance extends object>(type: RecordType<Instance>): Instance {
    return toInstance(type, this.data);
  }

  getArrayData<Instance extends object>(type: RecordType<Instance>): Instance[] {
    return toInstances(type, this.data);
  }
}

function toInstance<Instance extends object>(type: RecordType<Instance>, body: unknown) {
  const instance = new type();
  for (const [name, value] of Object.entries((body ?? {}) as Body)) {
    if (name === '__proto__' || (type.only && !type.only.includes(name))) continue;
    const convert = type.convert && Object.hasOwn(type.convert, name) && type.convert[name];
    Object.assign(instance, { [name]: convert ? convert(value) : value });
  }
  return instance;
}

export function toInstances<Instance extends object>(type: RecordType<Instance>, body: unknown) {
  // Taken for an empty list, a broken reply would look like a client who has nothing.
  if (!Array.isArray(body)) throw new Error('The reply holds no list.');
  return body.map((item) => toInstance(type, item));
}
