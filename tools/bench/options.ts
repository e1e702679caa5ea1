import { parseArgs } from 'node:util';

// npm run bench [-- name of a measurement ...] [--minutes 30] [--slower 8] [--line 200]
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    minutes: { type: 'string', default: '0' },
    slower: { type: 'string', default: '4' },
    line: { type: 'string', default: '100' },
  },
});

export const names = positionals;
/** For the measurement of memory, which else takes a few. */
export const minutes = Number(values.minutes);
/** How many times slower the processor is made. Four makes a cheap phone of a common computer. */
export const slower = Number(values.slower);
/** In milliseconds: how long a reply is under way where the line is measured. */
export const line = Number(values.line);
/** What stands in for a phone's own parts takes no time. */
export const isOfPhone = (address: string) => address.includes('/__');
