const pad = (number: number) => String(number).padStart(2, '0');

/** The day on the phone's calendar, "YYYY-MM-DD". */
export const getLocalDay = (date: Date) =>
  `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;

export function toLocalDate(day: string) {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return new Date(year, month - 1, date);
}
