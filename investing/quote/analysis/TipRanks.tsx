import { memo } from 'react';
import { selectTipRanksEnabled } from '../../stock-analysis/selectors';
import { useAppSelector } from '../../store/hooks';
import { DisabledAnalysisPreview } from './DisabledAnalysisPreview';
import { SymbolAnalysis } from './SymbolAnalysis';
import type { SymbolAnalysisProps } from './useSymbolAnalysis';

const useTipRanks = () => ({ isEnabled: useAppSelector(selectTipRanksEnabled) });

/** What the vendor says of a security, once the client has accepted the vendor's terms. */
export const TipRanks = memo(function TipRanks(props: SymbolAnalysisProps & { parentId?: string }) {
  const { isEnabled } = useTipRanks();
  return isEnabled ? (
    <SymbolAnalysis {...props} />
  ) : (
    <DisabledAnalysisPreview symbol={props.symbol} />
  );
});
