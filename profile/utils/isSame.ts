import { isRecord } from '@tolvar/common-kit';

const write = (value: unknown) =>
  JSON.stringify(value, (_name, part: unknown) =>
    isRecord(part)
      ? Object.fromEntries(Object.entries(part).sort(([one], [other]) => (one < other ? -1 : 1)))
      : part,
  );

/** Whether two records say the same, in whatever order. What is undefined is not there. */
export const isSame = (one: unknown, other: unknown) => write(one) === write(other);
