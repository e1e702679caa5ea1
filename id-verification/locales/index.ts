export const idVerificationLocales = {
  en: {
    documentLabel: {
      DriverLicense: 'Driver’s licence',
      Passport: 'Passport',
      PermanentResidentCard: 'Permanent resident card',
      ProvincialIdentificationCard: 'Provincial identification card',
      IndianStatusCard: 'Indian status card',
      QuebecHealthCard: 'Quebec health card',
      BritishColumbiaHealthCard: 'British Columbia health card',
    },
  },
};
