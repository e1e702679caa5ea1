import { useCallback, useMemo, useState } from 'react';
import { type Country, countries } from './countries';

type Filter = {
  hidePhoneNumber: boolean;
  countriesBlacklist?: readonly string[];
  priorityCountries?: readonly string[];
};

/** The countries that the dialog lists, and the search among them. */
export function useCountryPickerDialog({
  hidePhoneNumber,
  countriesBlacklist,
  priorityCountries,
}: Filter) {
  const [searchValue, filterCountries] = useState('');
  const resetFilter = useCallback(() => filterCountries(''), []);

  const offered = useMemo(
    () => getOffered(countriesBlacklist, priorityCountries),
    [countriesBlacklist, priorityCountries],
  );
  const found = useMemo(() => {
    const wanted = simplify(searchValue);
    if (!wanted) return offered;
    return offered.filter(
      ({ name, phoneCode }) =>
        simplify(name).includes(wanted) || (!hidePhoneNumber && phoneCode.includes(wanted)),
    );
  }, [offered, searchValue, hidePhoneNumber]);

  return { countries: found, searchValue, filterCountries, resetFilter };
}

function getOffered(hidden: readonly string[] = [], first: readonly string[] = []): Country[] {
  const ids = new Set([...first, ...countries.keys()]);
  for (const id of hidden) ids.delete(id);
  return [...ids].flatMap((id) => countries.get(id) ?? []);
}

/** "cote" finds "Côte d’Ivoire". */
const simplify = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('’', "'").toLowerCase().trim();
