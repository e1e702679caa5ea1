import { type AccountProductType, accountProductType, OaaKycProfileRoute } from '../../model';
import { KycSectionName, type KycSectionStatus, KysStatus } from './getKycSectionStatus';

type Progress = {
  sections: KycSectionStatus[];
  isEmailVerified: boolean;
  productType?: AccountProductType;
};

export const isProfileComplete = (sections: KycSectionStatus[]) =>
  sections.some(
    ({ section, kycStatus }) =>
      section === KycSectionName.Overall && kycStatus === KysStatus.Completed,
  );

/** Where the client goes on with the profile; without a route, at its beginning. */
export function findFirstRoute({ sections, isEmailVerified, productType }: Progress) {
  const unfinished = Object.values(KycSectionName).find((name) =>
    sections.some(
      ({ section, kycStatus }) => section === name && kycStatus !== KysStatus.Completed,
    ),
  );
  if (unfinished === KycSectionName.Personal) return OaaKycProfileRoute.ResidentialAddressScreen;
  if (!isEmailVerified) return OaaKycProfileRoute.EmailVerification;
  switch (unfinished) {
    case KycSectionName.Employment:
      return OaaKycProfileRoute.EmploymentStatusScreen;
    case KycSectionName.Financial:
      // The questionnaire of a managed portfolio asks about money itself.
      return productType === accountProductType.SORV
        ? undefined
        : OaaKycProfileRoute.AnnualIncomeScreen;
    case KycSectionName.Citizenship:
      return OaaKycProfileRoute.TaxResidencyScreen;
    default:
      return undefined;
  }
}
