import { type ScreenOf, toScreen } from '@tolvar/common-kit/screens';
import type { OaaKycProfileModalRoute, OaaKycProfileRoute } from '../../model';

type Route =
  | (typeof OaaKycProfileRoute)[keyof typeof OaaKycProfileRoute]
  | (typeof OaaKycProfileModalRoute)[keyof typeof OaaKycProfileModalRoute];

/** The first one is where the profile begins; the order of the others doesn't matter. */
export const screens: ScreenOf<Route>[] = [
  toScreen(
    'ResidentialAddressScreen',
    async () => (await import('../residence/ResidentialAddressScreen')).ResidentialAddressScreen,
  ),
  toScreen(
    'DobBirthScreen',
    async () => (await import('../personal/DateOfBirthScreen')).DateOfBirthScreen,
  ),
  toScreen(
    'MaritalStatusScreen',
    async () => (await import('../personal/MaritalStatusScreen')).MaritalStatusScreen,
  ),
  toScreen(
    'SpousesInformation',
    async () => (await import('../personal/SpousesInformationScreen')).SpousesInformationScreen,
  ),
  toScreen(
    'OaaPhoneVerification',
    async () => (await import('../contact')).PhoneVerificationScreen,
  ),
  toScreen(
    'InternationalPhoneScreen',
    async () => (await import('../contact')).InternationalPhoneScreen,
  ),
  toScreen(
    'OaaEmailVerification',
    async () => (await import('../contact')).EmailVerificationScreen,
  ),
  toScreen(
    'EmploymentStatusScreen',
    async () => (await import('../employment')).EmploymentStatusScreen,
  ),
  toScreen(
    'SourceOfIncomeScreen',
    async () => (await import('../employment')).SourceOfIncomeScreen,
  ),
  toScreen(
    'EmploymentDetailsScreen',
    async () => (await import('../employment')).EmploymentDetailsScreen,
  ),
  toScreen(
    'EmploymentAddressScreen',
    async () => (await import('../employment')).EmploymentAddressScreen,
  ),
  toScreen(
    'EmploymentLegalQuestionsScreen',
    async () => (await import('../employment')).EmploymentLegalQuestionsScreen,
  ),
  toScreen('AnnualIncomeScreen', async () => (await import('../financial')).AnnualIncomeScreen),
  toScreen('NetWorthScreen', async () => (await import('../financial')).NetWorthScreen),
  toScreen('TaxResidencyScreen', async () => (await import('../tax')).TaxResidencyScreen),
  toScreen(
    'TaxResidencySinNumberScreen',
    async () => (await import('../tax')).TaxResidencyAskSinScreen,
  ),
  toScreen(
    'TaxResidencyInputSinScreen',
    async () => (await import('../tax')).TaxResidencyInputSinScreen,
  ),
  toScreen('TaxLegalQuestionsScreen', async () => (await import('../tax')).TaxLegalQuestionsScreen),
];

export const modals: ScreenOf<Route>[] = [
  toScreen(
    'PhoneVerificationMethod',
    async () => (await import('../contact')).PhoneVerificationMethod,
  ),
  toScreen('PhoneNumberChange', async () => (await import('../contact')).PhoneChangeScreen),
  toScreen(
    'OaaPhoneVerificationCode',
    async () => (await import('../contact')).PhoneVerificationCodeScreen,
  ),
  toScreen('EmailChange', async () => (await import('../contact')).EmailChangeScreen),
  toScreen(
    'OaaEmailVerificationCode',
    async () => (await import('../contact')).EmailVerificationCodeScreen,
  ),
  toScreen(
    'EmployerLegalDetails',
    async () => (await import('../employment')).EmployerLegalDetails,
  ),
  toScreen('LegalQuestionsDetails', async () => (await import('../tax')).LegalQuestionsDetails),
  toScreen(
    'ChangeResidentialAddress',
    async () => (await import('../residence/ChangeResidentialAddress')).ChangeResidentialAddress,
  ),
];
