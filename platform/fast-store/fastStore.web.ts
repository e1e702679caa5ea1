export const createTexts = (id: string) => ({
  read: (): Record<string, string> => JSON.parse(localStorage.getItem(id) ?? '{}'),
  write: (texts: Record<string, string>) => localStorage.setItem(id, JSON.stringify(texts)),
});
