/** The names under which the loading of the profile is timed. */
export const DatadogProfileCustomActions = { ProfileLoaded: 'profile_loaded' } as const;

/** The same for saving one of the personal items. */
export const DatadogPersonalCustomActions = {
  PersonalNameUpdate: 'profile_personal_name_update',
  PersonalPhoneNumberValidation: 'profile_personal_phone_number_validation',
  PersonalPhoneNumberVerification: 'profile_personal_phone_number_verification',
  PersonalEmailValidation: 'profile_personal_email_validation',
  PersonalEmailVerification: 'profile_personal_email_verification',
  PersonalDateOfBirthUpdate: 'profile_personal_date_of_birth_update',
  PersonalMaritalStatusUpdate: 'profile_personal_marital_status_update',
  PersonalResidentialAddressUpdate: 'profile_personal_residential_address_update',
} as const;
