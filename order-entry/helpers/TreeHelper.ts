import type { OrderEntryData } from '../model/types';

const getPropNameFromPath = (path: string) => path.slice(path.lastIndexOf('.') + 1);

/** "profit" for "profit.orderType", null for a field of the main order. */
function getLevelFromPath(path: string): string | null {
  const end = path.lastIndexOf('.');
  return end < 0 ? null : path.slice(0, end);
}

const getMember = (record: unknown, name: string): unknown =>
  typeof record === 'object' && record !== null && Object.hasOwn(record, name)
    ? Reflect.get(record, name)
    : undefined;

export const TreeHelper = {
  getPropNameFromPath,
  getLevelFromPath,

  getValueByPath(data: OrderEntryData | null | undefined, path: string): unknown {
    const level = getLevelFromPath(path);
    return getMember(level ? getMember(data, level) : data, getPropNameFromPath(path));
  },
};
