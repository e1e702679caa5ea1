/** In milliseconds. The services write their dates in UTC, with and without saying so. */
export function toInstant(date: string) {
  const text = date.trim().replace(/\s+/, 'T');
  const hasZone = /(?:Z|[+-]\d\d:?\d\d)$/.test(text);
  return Date.parse(hasZone || !text.includes('T') ? text : `${text}Z`) || 0;
}
