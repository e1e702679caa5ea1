export const OAA_LEVEL_GA_PARAMS = {
  application: 'tolvarmobile',
  screen_language: 'english',
  line_of_business: 'investing',
  device: 'mobile',
} as const;

/** Whether the client opens a first account or a further one. */
export const Category = { OAA: 'oaa', TwoPlusAccount: '2_plus_account' } as const;

/** Why an offer code was refused. */
export const PromoCodeErrorName = {
  ExpiredCode: 'expired_code',
  EmptyCode: 'empty_code',
  InvalidCode: 'invalid_code',
  InvalidCodeForProduct: 'invalid_code_for_specific_product_type',
  InvalidForFx: 'invalid_code_valid_for_fx_only',
  TncNotChecked: 'tnc_not_checked',
  AffiliateCodeNotAllowed: 'affiliate_code_not_allowed',
} as const;

/** What an account will be used for. */
export const UsagePurposeValues = {
  InvPurpose: 'inv_purpose',
  RetireSav: 'retire_sav',
  EduSav: 'edu_sav',
  PersonalUse: 'personal_use',
  BizPurpose: 'biz_purpose',
  StSavHomePurch: 'st_sav_home_purch',
  LtSavHomePurch: 'lt_sav_home_purch',
} as const;
