import { useMemo, useState } from 'react';

/** First in, first out. */
export function useQueue<Item>() {
  const [items, setItems] = useState<readonly Item[]>([]);
  const operations = useMemo(
    () => ({
      enqueue: (item: Item) => setItems((queued) => [...queued, item]),
      dequeue: () => setItems((queued) => queued.slice(1)),
    }),
    [],
  );
  return { ...operations, peek: () => items[0], size: items.length };
}
