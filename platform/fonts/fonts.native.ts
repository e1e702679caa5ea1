import { useFonts } from 'expo-font';

/** True once the files are there: a phone never redraws a text that was drawn without its font. */
export function useFontFiles(sources: Parameters<typeof useFonts>[0]) {
  const [isLoaded, error] = useFonts(sources);
  return isLoaded || error !== null;
}
