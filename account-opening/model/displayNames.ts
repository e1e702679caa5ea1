import { ApplicationType, accountDetailType } from '@tolvar/common-kit/accounts';
import { oaaLocalesNamespace } from './namespace';

type LocalePaths = Readonly<Record<string, string>>;

const nameOf = (type: string) => `${oaaLocalesNamespace}:accountApplicationType.${type}`;

/** A managed account is called like its self-directed twin. */
export const localeOAAApplicationTypePath: LocalePaths = Object.fromEntries(
  Object.values(ApplicationType).map((type) => [type, nameOf(type.replace('sorv_', ''))]),
);

export const localeOAAAccountDetailTypePath: LocalePaths = {
  [accountDetailType.IndividualCash]: nameOf('cash'),
  [accountDetailType.RSP]: nameOf('rrsp'),
  [accountDetailType.Cash]: nameOf('cash'),
  [accountDetailType.Margin]: nameOf('individual_margin'),
  [accountDetailType.TFSA]: nameOf('tfsa'),
  [accountDetailType.FHSA]: nameOf('fhsa'),
  [accountDetailType.LockedInRRSP]: nameOf('locked_in_rsp'),
  [accountDetailType.LIRA]: nameOf('lira'),
  [accountDetailType.SpousalRRSP]: nameOf('spousal_rsp'),
  [accountDetailType.RRSP]: nameOf('rrsp'),
  [accountDetailType.LIF]: nameOf('lif'),
  [accountDetailType.LockedInRIF]: nameOf('locked_in_rif'),
  [accountDetailType.SpousalRIF]: nameOf('spousal_rif'),
  [accountDetailType.RIF]: nameOf('rif'),
  [accountDetailType.RRIF]: nameOf('rrif'),
  [accountDetailType.PRIF]: nameOf('prif'),
  [accountDetailType.RESP]: nameOf('resp'),
  [accountDetailType.FamilyRESP]: nameOf('family_resp'),
  [accountDetailType.FX_CFD]: nameOf('forex_and_cfds'),
  [accountDetailType.FXDelivery]: nameOf('fx_delivery'),
  [accountDetailType.IndividualMargin]: nameOf('individual_margin'),
  [accountDetailType.SORV_TFSA]: nameOf('tfsa'),
  [accountDetailType.SORV_FHSA]: nameOf('fhsa'),
  [accountDetailType.SORV_RSP]: nameOf('rrsp'),
  [accountDetailType.SORV_IndividualCash]: nameOf('cash'),
};
