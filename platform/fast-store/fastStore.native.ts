import { File, Paths } from 'expo-file-system';

export function createTexts(id: string) {
  // Made at use: a store that nobody reads costs the start nothing.
  const getFile = () => new File(Paths.document, `${id}.json`);
  return {
    read: (): Record<string, string> => {
      const file = getFile();
      return file.exists ? JSON.parse(file.textSync()) : {};
    },
    write: (texts: Record<string, string>) => {
      const file = getFile();
      file.create({ overwrite: true });
      file.writeSync(JSON.stringify(texts));
    },
  };
}
