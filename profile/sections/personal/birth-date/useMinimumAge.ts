import { crashlyticsReport } from '@tolvar/common-kit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useProfileContext } from '../../../services/ProfileContext';
import { MIN_AGE } from './dateOfBirthErrors';

/** The age of majority in a province: the given one, else that of the client's address. */
export function useMinimumAge(minAge?: number, provinceCode?: string) {
  const { customerProfileService, customerProfileLookupsService } = useProfileContext();
  const provinces = useLoaded({
    isNeeded: !minAge,
    load: async () => customerProfileLookupsService.getProvinces(),
    tag: '[KYC fetch provinces API error]',
  });
  const home = useLoaded({
    isNeeded: !minAge && !provinceCode && provinces?.isEmpty === false,
    load: async () => (await customerProfileService.getBasic()).profile.address ?? {},
    tag: '[KYC fetch basic API error]',
  });

  const code = provinceCode || home?.provinceCode || '';
  const name = provinces?.getInAllProvinceByCode(code) ?? (provinceCode ? '' : home?.province);
  return {
    minimumAge: minAge || provinces?.getAgeOfMajorityByCode(code) || MIN_AGE,
    province: { province: name ?? '', provinceCode: code },
  };
}

type LoadOptions<Data> = { isNeeded: boolean; load: () => Promise<Data>; tag: string };

/** Undefined until it is needed and has loaded. A failure is only reported. */
function useLoaded<Data>({ isNeeded, load, tag }: LoadOptions<Data>) {
  const [data, setData] = useState<Data>();
  const isMissing = isNeeded && !data;
  const start = useEffectEvent(() => {
    load().then(setData, (error) => crashlyticsReport(error, tag));
  });
  useEffect(() => {
    if (isMissing) start();
  }, [isMissing]);
  return data;
}
