import { getUrlParams } from '@tolvar/platform/opened-links';
import { DEFAULT_LOB, ParseResult } from '../model/ParseResult';

export type Link = {
  screenName: string;
  stack?: string;
  params?: Record<string, unknown>;
};

export type LinkParser = (path: string, query: Record<string, string>) => Link | undefined;

const SIGN_IN_PATH = 'authorization';

let parsers = new Map<string, LinkParser>();
let pending: string | undefined;
let listener: (() => void) | undefined;

/** Holds the one link that still has to be opened, and who can read it. */
export const DeepLinking = {
  /** Only the leading scheme goes: a query may hold an address of its own. */
  getPath: (url: string) => url.replace(/^[a-z][\w+.-]*:\/\//i, ''),
  /** The identity service's returns belong to the sign-in. */
  shouldInterceptUrl: (url: string) => !DeepLinking.getPath(url).startsWith(SIGN_IN_PATH),
  setDeeplinkingUrl(url: string) {
    pending = url;
  },
  registerParser: (key: string, parser: LinkParser) => void parsers.set(key, parser),
  clearParsers() {
    parsers = new Map();
  },
  parse(): ParseResult | undefined {
    if (pending === undefined) return undefined;
    const path = DeepLinking.getPath(pending);
    const [route = ''] = path.split(/[?#]/, 1);
    const [first = '', ...rest] = route.split('/');
    const isKnown = parsers.has(first);
    const key = isKnown ? first : DEFAULT_LOB;
    const link = parsers.get(key)?.(isKnown ? rest.join('/') : route, getUrlParams(path) ?? {});
    return link && new ParseResult(key, link.screenName, link.stack, link.params);
  },
  clearPendingNavigation() {
    pending = undefined;
  },
  hasPendingNavigation: () => pending !== undefined,
};

/** Asks whoever can navigate to open what is pending. */
export function triggerDeepLinkNavigation() {
  if (DeepLinking.hasPendingNavigation()) listener?.();
}

/** The router listens. What came before it was there is taken up at once. */
export function onPendingLink(handler: () => void) {
  listener = handler;
  triggerDeepLinkNavigation();
  return () => {
    if (listener === handler) listener = undefined;
  };
}

/** A link from outside: from the phone, a push message or the installation's campaign. */
export function openLink(url: string) {
  if (!DeepLinking.shouldInterceptUrl(url)) return;
  DeepLinking.setDeeplinkingUrl(url);
  triggerDeepLinkNavigation();
}
