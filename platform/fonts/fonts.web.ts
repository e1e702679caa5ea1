import { loadAsync, type useFonts } from 'expo-font';
import { useEffect } from 'react';

/** A browser draws its own font first and changes it when the files are there. */
export function useFontFiles(sources: Parameters<typeof useFonts>[0]) {
  useEffect(() => {
    loadAsync(sources).catch(() => undefined);
  }, [sources]);
  return true;
}
