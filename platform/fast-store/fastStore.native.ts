import { File, Paths } from 'expo-file-system';

export function createTexts(id: string) {
  const file = new File(Paths.document, `${id}.json`);
  return {
    read: (): Record<string, string> => (file.exists ? JSON.parse(file.textSync()) : {}),
    write: (texts: Record<string, string>) => {
      file.create({ overwrite: true });
      file.writeSync(JSON.stringify(texts));
    },
  };
}
