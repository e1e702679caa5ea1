import { type FontSource, loadAsync } from 'expo-font';
import { useEffect } from 'react';

const flags: string = require('country-flag-emoji-polyfill/dist/TwemojiCountryFlags.woff2');

/**
 * Many browsers draw a country's flag as its two letters or not at all, so every family gets
 * flags. Their file is read once a text holds one.
 */
const addFlags = (fontFamily: string) =>
  document.fonts.add(new FontFace(fontFamily, `url(${flags})`, { unicodeRange: 'U+1F1E6-1F1FF' }));

/** On a phone a bold text takes its family's bold face; a browser would smear the regular one. */
const toFamilies = (sources: Record<string, FontSource>) =>
  Object.entries(sources).map(([fontFamily, path]) => {
    const bold = sources[fontFamily.replace(/Regular$|SemiBold$/, 'Bold')] ?? path;
    return {
      fontFamily,
      fontDefinitions:
        bold === path
          ? [{ path }]
          : [
              { path, weight: 400 },
              { path: bold, weight: 700 },
            ],
    };
  });

/** A browser draws its own font first and changes it when the files are there. */
export function useFontFiles(sources: Record<string, FontSource>) {
  useEffect(() => {
    Object.keys(sources).forEach(addFlags);
    loadAsync(toFamilies(sources)).catch(() => undefined);
  }, [sources]);
  return true;
}
