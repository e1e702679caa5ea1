import { EMPTY_ARRAY } from '../accounts/model/options';
import { currySelector } from '../store/currySelector';
import type { RootState } from '../store/rootState';
import type { SmartScoreDTO } from './replies';

export const selectTipRanksSmartScore = ({ tipRanks }: RootState): SmartScoreDTO[] =>
  tipRanks.smartScore ?? EMPTY_ARRAY;

export const selectTipRanksSmartScoreBySecurityUUID = currySelector(
  (state: RootState, securityUuid: string) =>
    selectTipRanksSmartScore(state).find((score) => score.securityUuid === securityUuid) ?? null,
);

export const selectTipRanksIsLoading = ({ tipRanks }: RootState) => tipRanks.isLoading;
export const selectTipRanksError = ({ tipRanks }: RootState) => tipRanks.error;
export const selectTipRanksEnabled = ({ tipRanks }: RootState) => tipRanks.tipRanksEnabled;
