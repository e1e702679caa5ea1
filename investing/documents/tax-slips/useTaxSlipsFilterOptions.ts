import { useMemo, useState } from 'react';
import type { TaxSlipAccountDTO } from '../data/replies';
import { getLastYear } from '../data/years';
import type { YearOption } from '../widgets/YearList';

/** From the newest year with slips, at least last year, down to the oldest. */
function getYearOptions(accounts: TaxSlipAccountDTO[]): YearOption[] {
  const years = accounts.flatMap(({ documents }) => documents.map(({ taxYear }) => taxYear));
  const newest = Math.max(getLastYear(), ...years);
  const oldest = Math.min(getLastYear(), ...years);
  return Array.from({ length: newest - oldest + 1 }, (_, index) => {
    const year = newest - index;
    return { year, numberOfDocuments: years.filter((one) => one === year).length };
  });
}

type FetchedTaxSlips = { isInitialCallDone: boolean; data: TaxSlipAccountDTO[] };

/** The years to choose from, and the chosen one: last year at first. */
export function useTaxSlipsFilterOptions({ isInitialCallDone, data }: FetchedTaxSlips) {
  const [selectedYear, setSelectedYear] = useState<YearOption>(() => ({ year: getLastYear() }));
  const yearDrawerOptions = useMemo(() => getYearOptions(data), [data]);
  return {
    selectedYear,
    setSelectedYear,
    yearDrawerOptions,
    isDisabled: yearDrawerOptions.length < 2,
    isInitialized: isInitialCallDone,
  };
}
