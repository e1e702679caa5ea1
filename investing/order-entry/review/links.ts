import type { HighlightEntry } from '@tolvar/common-kit';

export const HIGHLIGHT_LINK_REGEXP = /<a href\s?=\s?"([^"]+)">([^<]+)<\/a>/;

/** A text of the server without its markup, whose links can be pressed. */
export function readLinks(text: string, open: (address: string) => void, style?: object) {
  const links: HighlightEntry[] = [];
  let plain = text;
  for (;;) {
    const [anchor, address = '', words = ''] = HIGHLIGHT_LINK_REGEXP.exec(plain) ?? [];
    if (!anchor) return { text: plain, links };
    plain = plain.replace(anchor, () => words);
    // Only https links can be pressed. Of any other link, just the text stays.
    if (address.startsWith('https://')) {
      links.push({ text: words, props: { onPress: () => open(address), style } });
    }
  }
}
