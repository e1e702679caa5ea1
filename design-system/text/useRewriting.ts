import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { placeCursor, readCursor } from './cursor';
import type { TextInputHandle, TextInputProps } from './Text';

/** The whole text of a field and the place of the cursor in it. */
export type Edit = { text: string; cursor: number };

/**
 * For a field that shows its own form of what is typed. `rewrite` reports each edit and answers with
 * what the field shows from then on. Left alone, the cursor would jump to the end each time.
 */
export function useRewriting(
  { ref, onChange }: Pick<TextInputProps, 'ref' | 'onChange'>,
  rewrite: (edit: Edit) => Edit,
) {
  const input = useRef<TextInputHandle>(null);
  const place = useRef<ReturnType<typeof readCursor>>(undefined);
  const [cursor, setCursor] = useState<{ at: number }>();

  useImperativeHandle<TextInputHandle | null, TextInputHandle | null>(ref, () => input.current, []);
  useLayoutEffect(() => {
    if (cursor && input.current) placeCursor(input.current, cursor.at);
  }, [cursor]);

  const handleChange: NonNullable<TextInputProps['onChange']> = (event) => {
    place.current = readCursor(event);
    onChange?.(event);
  };
  const handleChangeText = (text: string) => {
    const { at = text.length, isForwardDelete } = place.current ?? {};
    place.current = undefined;
    const next = rewrite({ text, cursor: at });
    // The field's own marks can't be deleted, so the Delete key steps over them.
    const marks = isForwardDelete ? next.text.slice(next.cursor).search(/[\p{L}\p{N}]|$/u) : 0;
    // The phone keeps the cursor itself where the text stays, and may be putting a letter together.
    if (next.text !== text) setCursor({ at: next.cursor + marks });
  };

  return { ref: input, onChange: handleChange, onChangeText: handleChangeText };
}

/** What an edit put between two places of the text before it. */
export function findChange(before: string, { text, cursor }: Edit) {
  const to = Math.max(0, before.length - (text.length - cursor));
  let from = 0;
  while (from < Math.min(to, cursor) && before[from] === text[from]) from++;
  return { from, to, inserted: text.slice(from, cursor) };
}
