const toNumber = (value: unknown) => (typeof value === 'number' ? value : 0);

/** Items without a number come first. */
export const sortByKey = <Item>(items: readonly Item[], key: keyof Item) =>
  [...items].sort((a, b) => toNumber(a[key]) - toNumber(b[key]));

export type Section<Item> = { title: string; index: number; data: Item[] };

/** A section for each group, in the order in which the groups first occur. */
export function sectionsByGroup<Item>(items: readonly Item[], key: keyof Item) {
  const sections: Section<Item>[] = [];
  for (const item of items) {
    const title = String(item[key] ?? '');
    const section = sections.find((one) => one.title === title);
    if (section) section.data.push(item);
    else sections.push({ title, index: sections.length, data: [item] });
  }
  return sections;
}
