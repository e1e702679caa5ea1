const decode = (text: string) => {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
};

const parseQuery = (query: string): Record<string, string> => {
  const params: [string, string][] = query
    .split('&')
    .filter(Boolean)
    .map((pair) => {
      const equals = pair.indexOf('=');
      return equals < 0
        ? [decode(pair), '']
        : [decode(pair.slice(0, equals)), decode(pair.slice(equals + 1))];
    });
  return Object.fromEntries(params);
};

/** The parameters of an address, or null where it has no "?". */
export function getUrlParams(address: string): Record<string, string> | null {
  const start = typeof address === 'string' ? address.indexOf('?') : -1;
  if (start < 0) return null;
  return parseQuery(address.slice(start + 1).replace(/#.*$/s, ''));
}

/** Takes one leading scheme off: a query may hold another address. Never throws. */
export function parseAddress(address: string) {
  const [, scheme = '', rest = address] = /^([a-z][\w+.-]*):\/\/(.*)$/is.exec(address) ?? [];
  const place = rest.replace(/[?#].*$/s, '');
  const slash = place.indexOf('/');
  return {
    scheme: scheme.toLowerCase(),
    host: slash < 0 ? place : place.slice(0, slash),
    path: slash < 0 ? '' : place.slice(slash),
    query: getUrlParams(address) ?? {},
  };
}
