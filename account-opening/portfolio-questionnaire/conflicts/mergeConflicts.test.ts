import type { ActiveConflict } from '../state/conflicts';
import { mergeConflicts } from './mergeConflicts';

const conflict = (
  ruleToken: ActiveConflict['ruleToken'],
  other: ActiveConflict['ruleToken'],
  choiceToken = 'one',
): ActiveConflict => ({
  ruleToken,
  choiceToken,
  questionChoiceUuid: choiceToken,
  messageToken: '',
  conflictedChoice: { ruleToken: other, choiceToken: 'two', questionChoiceUuid: 'two' },
});

test('resolved pairs stay in their place, and new ones come after them', () => {
  const listed = [conflict('OBJECTIVES', 'VOLATILITY'), conflict('OBJECTIVES', 'TIME_HORIZON')];
  const changed = conflict('TIME_HORIZON', 'OBJECTIVES', 'three');
  const added = conflict('PORTFOLIO_GROWTH', 'VOLATILITY');
  const merged = mergeConflicts(listed, [added, changed]);
  expect(merged).toEqual([{ ...listed[0], isResolved: true }, changed, added]);
  expect(mergeConflicts(merged, listed)[0]).toEqual(listed[0]);
});
