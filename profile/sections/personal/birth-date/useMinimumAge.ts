import { crashlyticsReport } from '@tolvar/common-kit';
import { useEffect, useState } from 'react';
import { ProvicesLookupsCollection } from '../../../services/lookups';
import { useProfileContext } from '../../../services/ProfileContext';
import { MIN_AGE } from './dateOfBirthErrors';

type Province = { province: string; provinceCode: string };

/** The age of majority in a province: the given one, else that of the client's address. */
export function useMinimumAge(minAge?: number, provinceCode?: string) {
  const { customerProfileService, customerProfileLookupsService } = useProfileContext();
  const [provinces, setProvinces] = useState(() => new ProvicesLookupsCollection());
  const [home, setHome] = useState<Province>();
  const needsProvinces = !minAge && provinces.isEmpty;
  const needsHome = !minAge && !provinces.isEmpty && !provinceCode && !home;

  useEffect(() => {
    if (!needsProvinces) return;
    const load = async () => setProvinces(await customerProfileLookupsService.getProvinces());
    load().catch((error) => crashlyticsReport(error, '[KYC fetch provinces API error]'));
  }, [needsProvinces, customerProfileLookupsService]);

  useEffect(() => {
    if (!needsHome) return;
    const load = async () => {
      const { address } = (await customerProfileService.getBasic()).profile;
      setHome({
        province: address?.province ?? '',
        provinceCode: address?.provinceCode ?? '',
      });
    };
    load().catch((error) => crashlyticsReport(error, '[KYC fetch basic API error]'));
  }, [needsHome, customerProfileService]);

  const code = provinceCode || home?.provinceCode || '';
  const name = provinces.getInAllProvinceByCode(code) ?? (provinceCode ? '' : home?.province);
  return {
    minimumAge: minAge || provinces.getAgeOfMajorityByCode(code) || MIN_AGE,
    province: { province: name ?? '', provinceCode: code },
  };
}
