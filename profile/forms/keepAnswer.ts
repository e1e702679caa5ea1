/** An answer on file can be read before its list is there, and also when that doesn't come. */
export const keepAnswer = <Option extends { value: string }>(
  options: readonly Option[],
  answer: Option,
): readonly Option[] => (options.length || !answer.value ? options : [answer]);
