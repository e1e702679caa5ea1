/** Phones give tests no way in. */
export function exposeToTests(_name: string, _hook: object) {}
