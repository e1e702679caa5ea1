import { translate } from '@tolvar/common-kit/translation';
import { Typography } from '@tolvar/design-system';
import type { ExpandedRadioButtonOption } from './ExpandedRadioButtonGroup';

/** The first answer is yes. */
export const YES = 0;

export const toAnswerIndex = (answer?: boolean | null) => (answer ? YES : 1);

/** The two answers to a question, with test ids such as "born-us-radio-button-yes". */
export const getYesNoOptions = (id: string): ExpandedRadioButtonOption[] =>
  ['yes', 'no'].map((key) => ({
    key,
    content: () => (
      <Typography testID={`${id}-${key}`}>{translate(`profile:employment.${key}`)}</Typography>
    ),
  }));
