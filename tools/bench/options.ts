import { parseArgs } from 'node:util';

// npm run bench [-- name of a measurement ...] [--minutes 30] [--slower 8]
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    minutes: { type: 'string', default: '0' },
    slower: { type: 'string', default: '4' },
  },
});

export const names = positionals;
/** For the measurement of memory, which else takes a few. */
export const minutes = Number(values.minutes);
/** How many times slower the processor is made. Four makes a cheap phone of a common computer. */
export const slower = Number(values.slower);
