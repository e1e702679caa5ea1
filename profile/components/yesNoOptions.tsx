import { Typography } from '@tolvar/design-system';
import { LOCALES, t } from '../locales/keys';
import type { ExpandedRadioButtonOption } from './ExpandedRadioButtonGroup';

/** The first answer is yes. */
export const YES = 0;

export const toAnswerIndex = (answer?: boolean | null) => (answer ? YES : 1);

/** The two answers to a question, with test ids such as "born-us-radio-button-yes". */
export const getYesNoOptions = (id: string): ExpandedRadioButtonOption[] =>
  (['yes', 'no'] as const).map((key) => ({
    key,
    content: () => <Typography testID={`${id}-${key}`}>{t(LOCALES.employment[key])}</Typography>,
  }));
