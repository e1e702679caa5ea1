import { UsagePurposeValues } from '../../analytics';
import { LOCALES } from '../../locales/keys';
import { PurposesOfAccount } from '../../model';

export const baseLocale = LOCALES.accountDetails.accountUsagePurposeAccount;

const { options } = baseLocale;

/** In the order in which they are offered. */
export const purposes = [
  [options.generalInvestments, PurposesOfAccount.InvestingPurposes],
  [options.savForRetirement, PurposesOfAccount.RetirementSavings],
  [options.saveForEducation, PurposesOfAccount.EducationSavings],
  [options.personalUse, PurposesOfAccount.PersonalUse],
  [options.businessInvestments, PurposesOfAccount.BusinessPurpose],
  [options.shortTermSavings, PurposesOfAccount.ShortTermSavingsPurpose],
  [options.longTermSavings, PurposesOfAccount.LongTermSavingsPurpose],
] as const;

/** What analytics calls them. */
export const usagePurposeToAnalyticEventMap: Record<string, string> = {
  [PurposesOfAccount.InvestingPurposes]: UsagePurposeValues.InvPurpose,
  [PurposesOfAccount.RetirementSavings]: UsagePurposeValues.RetireSav,
  [PurposesOfAccount.EducationSavings]: UsagePurposeValues.EduSav,
  [PurposesOfAccount.PersonalUse]: UsagePurposeValues.PersonalUse,
  [PurposesOfAccount.BusinessPurpose]: UsagePurposeValues.BizPurpose,
  [PurposesOfAccount.ShortTermSavingsPurpose]: UsagePurposeValues.StSavHomePurch,
  [PurposesOfAccount.LongTermSavingsPurpose]: UsagePurposeValues.LtSavHomePurch,
};
