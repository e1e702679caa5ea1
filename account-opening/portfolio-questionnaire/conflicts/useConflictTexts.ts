import { useTranslation } from '@tolvar/common-kit/translation';
import { LOCALES } from '../../locales/keys';
import { translationDefaultOptions } from '../../model';
import { fixedMultiplePeriods } from '../../utils';
import type { Choice } from '../state/conflicts';
import type { ConflictRuleToken } from '../state/ruleTokens';
import { choiceOptions } from './optionConfigs';

const { conflicts } = LOCALES.portfolioQuestionnaire.resolveConflicts;

/** Tells two answers that contradict each other, seen from the first question. */
export function useConflictTexts(answer: ConflictRuleToken, other: Choice) {
  const { t } = useTranslation();
  const nameIn = (names: Readonly<Record<ConflictRuleToken, string>>) => ({
    answer: t(names[answer], translationDefaultOptions),
    conflict: t(names[other.ruleToken], translationDefaultOptions),
  });
  const choice = choiceOptions[other.choiceToken];
  return {
    title: t(conflicts.title, nameIn(conflicts.titleNames)),
    message: fixedMultiplePeriods(
      t(conflicts.messages, {
        ...nameIn(conflicts.messageNames),
        choice: choice ? t(choice.title) : translationDefaultOptions.defaultValue,
      }),
    ),
  };
}
