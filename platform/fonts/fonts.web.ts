import { type FontSource, loadAsync } from 'expo-font';
import { useEffect } from 'react';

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
    loadAsync(toFamilies(sources)).catch(() => undefined);
  }, [sources]);
  return true;
}
