import { type AnalyticsParameters, useAnalyticsV2 } from '@tolvar/common-kit';
import { useMemo } from 'react';
import { useOaaApplicationContext } from '../application/context';
import { Category, OAA_LEVEL_GA_PARAMS } from './parameters';

/** What every event of the flow carries. */
export function useGAParams(subcategory?: string) {
  const { userHasOneOrMoreAccounts } = useOaaApplicationContext();
  return {
    ...OAA_LEVEL_GA_PARAMS,
    category: userHasOneOrMoreAccounts ? Category.TwoPlusAccount : Category.OAA,
    ...(subcategory !== undefined && { subcategory }),
  };
}

export function useInvestingOaaAnalytic() {
  const { selectedProductType, selectedApplicationType } = useOaaApplicationContext();
  const { onLogEvent, onLogScreenView } = useAnalyticsV2(
    useGAParams(selectedProductType?.toLowerCase() ?? ''),
  );
  return useMemo(
    () => ({
      onLogOaaEvent: (name: string, params?: AnalyticsParameters) =>
        onLogEvent(name, {
          ...(selectedApplicationType && {
            product_type_id: selectedApplicationType.toLowerCase(),
          }),
          ...params,
        }),
      onLogOaaScreenView: onLogScreenView,
    }),
    [onLogEvent, onLogScreenView, selectedApplicationType],
  );
}
