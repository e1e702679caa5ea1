const NAMED: Readonly<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
};

/** The service escapes nicknames for web pages; here they show as the client typed them. */
export const unescapeNicknameChars = <Item extends { nickname?: string | null }>(
  accounts: Item[],
): Item[] =>
  accounts.map((account) => ({
    ...account,
    nickname: account.nickname ? decode(account.nickname) : null,
  }));

// One pass, so that "&amp;lt;" becomes "&lt;" and no more.
const decode = (text: string) =>
  text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|(\w+));/gi, (whole, decimal, hex, name) => {
    if (name) return Object.hasOwn(NAMED, name) ? (NAMED[name] ?? whole) : whole;
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : whole;
  });
