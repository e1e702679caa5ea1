import { GlobalStacks } from './routes';

/** The key of links that belong to no line of business. */
export const DEFAULT_LOB = 'generic';

/** Where a link leads. */
export class ParseResult {
  readonly lob: string;
  readonly screenName: string;
  readonly stack: string;
  readonly params: Record<string, unknown>;

  constructor(
    lob: string,
    screenName: string,
    stack: string = GlobalStacks.BottomTab,
    params: Record<string, unknown> = {},
  ) {
    this.lob = lob;
    this.screenName = screenName;
    this.stack = stack;
    this.params = params;
  }

  isDefaultLOB() {
    return this.lob === DEFAULT_LOB;
  }

  isDefaultLOBAndScreenNameEqual(name: string) {
    return this.isDefaultLOB() && this.screenName === name;
  }
}
