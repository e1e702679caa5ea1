/** Rows are offered unless they say otherwise. */
export const toRows = (rows: [code: string, name: string, active?: boolean][]) =>
  rows.map(([code, name, active = true]) => ({ code, name, active }));
