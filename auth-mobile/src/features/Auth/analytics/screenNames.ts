export const GAScreenNames = {
  Login: '2_Login',
  LoginLegaL: '2_Login_Legal',
  VerificationMethod: '2_Login_VerificationMethod',
  VerificationCode: '2_Login_VerificationCode',
  BiometricsFace: '2_Login_Biometrics_Face',
  BiometricsFinger: '2_Login_Biometrics_Finger',
  BiometricsFaceAndFinger: '2_Login_Biometrics_Face_And_Finger',
  BiometricsTerms: '2_Login_BiometricsT&C',
} as const;

export const loginCategoryGAParams = { category: 'login', subcategory: '' };
