import type { TextKey } from '@tolvar/common-kit/translation';
import { useMemo } from 'react';
import { t } from '../../locales/keys';

type OptionText = { title: TextKey; subTitle?: TextKey };

/** The choices of a question with their texts, in the order of their table. */
export function useChoiceOptions<Token extends string, Entry extends OptionText>(
  choices: Readonly<Record<string, Token>>,
  config: Readonly<Record<Token, Entry>>,
) {
  return useMemo(
    () =>
      Object.values(choices).map((value) => {
        const entry = config[value];
        return {
          ...entry,
          value,
          title: t(entry.title),
          ...(entry.subTitle && { subTitle: t(entry.subTitle) }),
        };
      }),
    [choices, config],
  );
}
