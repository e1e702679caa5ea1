export const IdVerificationRoute = {
  PhotoIdSelection: 'PhotoIdSelection',
  FrontId: 'FrontId',
  BackId: 'BackId',
  FaceId: 'FaceId',
  Passport: 'Passport',
  OtherPhotoIdSelection: 'OtherPhotoIdSelection',
  KYCInformationComparison: 'KYCInformationComparison',
  QuebecInformation: 'QuebecInformation',
  CameraPermission: 'CameraPermission',
  ReviewAndSubmit: 'ReviewAndSubmit',
} as const;
export type IdVerificationRoute = (typeof IdVerificationRoute)[keyof typeof IdVerificationRoute];

/** The names under which views are logged: of routes, and of what opens inside them. */
export const GAIDVerificationScreenNames = {
  PhotoIdSelection: 'oaa_id_idselection',
  FrontId: 'oaa_id_licensefront',
  BackId: 'oaa_id_licenseback',
  FaceId: 'oaa_id_selfie',
  Passport: 'oaa_id_passport',
  OtherPhotoIdSelection: 'oaa_id_otherid',
  ReviewAndSubmit: 'oaa_id_review',
  KYCInformationComparison: 'oaa_kyc_information_comparison',
  FrontIdTermsAndConditions: 'oaa_id_licensefronttnc',
  FaceIdTermsAndConditions: 'oaa_id_selfietnc',
  PhotoIdSelectionWhyWeAsk: 'oaa_id_idselectionwhy',
  PhotoIdSelectionSkip: 'oaa_id_idskip',
  PhotoIdRetry: 'oaa_id_licenseretry',
  CaptureSuccess: 'oaa_id_success',
  FaceIdWhyWeAsk: 'oaa_id_selfiewhy',
  FaceIdRetry: 'oaa_id_selfieretry',
} as const;

export const GAIDVerificationParams = { category: 'oaa/2_plus_account', subcategory: 'sd/sorv' };
