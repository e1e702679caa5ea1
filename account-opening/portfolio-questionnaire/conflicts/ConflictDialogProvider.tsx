import { useBottomSheet, useConstCallback } from '@tolvar/common-kit';
import { type ReactNode, useMemo, useState } from 'react';
import { RuleToken } from '../../model';
import { getConflictScenes, matchConflictsWithValues } from '../state/conflicts';
import { usePortfolioQuestionnaireValues } from '../state/context';
import type { ConflictRuleToken } from '../state/ruleTokens';
import { ConflictDialog } from './ConflictDialog';
import { type ConflictContextValue, PQConflictDialogContext } from './context';

/** Which of the present answers contradict each other, for all screens of the questionnaire. */
export function ConflictDialogProvider({ children }: { children: ReactNode }) {
  const [ruleToken, setRuleToken] = useState<ConflictRuleToken>();
  const { onClose } = useBottomSheet();
  const conflicts = useConflictingValues();
  const onShowConflictDialog = useConstCallback((question: { ruleToken: ConflictRuleToken }) =>
    setRuleToken(question.ruleToken),
  );
  const onHideConflictDialog = useConstCallback(() => void onClose());
  const value = useMemo(
    (): ConflictContextValue => ({ ...conflicts, onShowConflictDialog, onHideConflictDialog }),
    [conflicts, onShowConflictDialog, onHideConflictDialog],
  );
  return (
    <PQConflictDialogContext value={value}>
      {children}
      <ConflictDialog ruleToken={ruleToken} onClosed={() => setRuleToken(undefined)} />
    </PQConflictDialogContext>
  );
}

function useConflictingValues() {
  const [answers, extraValue] = usePortfolioQuestionnaireValues();
  const { conflictRules, questions } = extraValue ?? {};
  const conflictScenes = useMemo(
    () => getConflictScenes(conflictRules, questions),
    [conflictRules, questions],
  );
  const {
    [RuleToken.Objectives]: OBJECTIVES,
    [RuleToken.Volatility]: VOLATILITY,
    [RuleToken.TimeHorizon]: TIME_HORIZON,
    [RuleToken.PortfolioGrowth]: PORTFOLIO_GROWTH,
  } = answers;
  return useMemo(
    () => ({
      conflictScenes,
      activeConflicts: matchConflictsWithValues(conflictScenes, {
        OBJECTIVES,
        VOLATILITY,
        TIME_HORIZON,
        PORTFOLIO_GROWTH,
      }),
    }),
    [conflictScenes, OBJECTIVES, VOLATILITY, TIME_HORIZON, PORTFOLIO_GROWTH],
  );
}
