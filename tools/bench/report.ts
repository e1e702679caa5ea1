export type Figure = { name: string; value: number; unit: string; floor?: number };

export function print(title: string, figures: Figure[]) {
  console.log(`\n${title}`);
  for (const { name, value, unit, floor } of figures) {
    const beside = floor === undefined ? '' : `   empty app ${show(floor)} ${unit}`;
    console.log(`  ${name.padEnd(52)}${show(value).padStart(10)} ${unit}${beside}`);
  }
}

export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

const show = (value: number) =>
  value.toLocaleString('en-CA', { maximumFractionDigits: value < 10 ? 2 : 0 });
