type TextPiece = { text: string; isMatch: boolean };

/** Cuts a text into the phrases found in it, in any letter case, and what stands between them. */
export function splitByOccurrences(text: string, phrases: string | readonly string[]): TextPiece[] {
  const sought = [phrases].flat().filter(Boolean).map(toPattern);
  if (!text || !sought.length) return [{ text, isMatch: false }];

  // A split by one group puts the matches at the odd places.
  return text
    .split(new RegExp(`(${sought.join('|')})`, 'giu'))
    .map((piece, index) => ({ text: piece, isMatch: index % 2 === 1 }))
    .filter((piece) => piece.text);
}

const toPattern = (phrase: string) => phrase.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
