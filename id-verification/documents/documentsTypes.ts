/** The documents among which the client chooses. */
export const DocumentsTypes = {
  DRIVER_LICENSES: 'DriverLicense',
  PASSPORT: 'Passport',
  PERMANENT_RESIDENT: 'PermanentResidentCard',
  PROVINCIAL_ID: 'ProvincialIdentificationCard',
  INDIAN_STATUS: 'IndianStatusCard',
  QUEBEC_HEALTH_CARD: 'QuebecHealthCard',
  BRITISH_COLUMBIA_HEALTH_CARD: 'BritishColumbiaHealthCard',
} as const;
export type DocumentsTypes = (typeof DocumentsTypes)[keyof typeof DocumentsTypes];

/** The same as the service names them: it knows a single health card. */
export const IDVerificationDocumentsTypes = {
  DRIVER_LICENSES: 'DriverLicense',
  PASSPORT: 'Passport',
  PERMANENT_RESIDENT: 'PermanentResidentCard',
  PROVINCIAL_ID: 'ProvincialIdentificationCard',
  INDIAN_STATUS: 'IndianStatusCard',
  HEALTH_CARD: 'HealthCard',
} as const;
export type IDVerificationDocumentsTypes =
  (typeof IDVerificationDocumentsTypes)[keyof typeof IDVerificationDocumentsTypes];

/** The sides that are photographed. */
export const Pictures = { FRONT: 'Front', BACK: 'Back', PHOTO_PAGE: 'PhotoPage' } as const;
export type Pictures = (typeof Pictures)[keyof typeof Pictures];

export class DocumentType {
  readonly type: DocumentsTypes;
  readonly requiredPictures: unknown;

  constructor(type: DocumentsTypes, requiredPictures?: unknown) {
    this.type = type;
    this.requiredPictures = requiredPictures;
  }

  get isDriverLicenses() {
    return this.type === DocumentsTypes.DRIVER_LICENSES;
  }

  get isPassport() {
    return this.type === DocumentsTypes.PASSPORT;
  }

  get isOtherType() {
    return !this.isDriverLicenses && !this.isPassport;
  }
}

export class DocumentsTypesCollection {
  readonly documentsTypes: readonly DocumentType[];

  constructor(documentsTypes: readonly DocumentType[] = []) {
    this.documentsTypes = documentsTypes;
  }

  getOtherDocumentsTypes() {
    return this.documentsTypes.filter(({ isOtherType }) => isOtherType);
  }
}

const CLIENT_TYPES = new Map<string, readonly DocumentsTypes[]>([
  [IDVerificationDocumentsTypes.DRIVER_LICENSES, [DocumentsTypes.DRIVER_LICENSES]],
  [IDVerificationDocumentsTypes.PASSPORT, [DocumentsTypes.PASSPORT]],
  [IDVerificationDocumentsTypes.PERMANENT_RESIDENT, [DocumentsTypes.PERMANENT_RESIDENT]],
  [IDVerificationDocumentsTypes.PROVINCIAL_ID, [DocumentsTypes.PROVINCIAL_ID]],
  [IDVerificationDocumentsTypes.INDIAN_STATUS, [DocumentsTypes.INDIAN_STATUS]],
  [
    IDVerificationDocumentsTypes.HEALTH_CARD,
    [DocumentsTypes.QUEBEC_HEALTH_CARD, DocumentsTypes.BRITISH_COLUMBIA_HEALTH_CARD],
  ],
]);

type DocumentTypeReply = { type: string; requiredPictures?: unknown };

/** Leaves out what the app doesn't know. */
export const mapDocumentsTypesToClient = (list: readonly DocumentTypeReply[]) =>
  new DocumentsTypesCollection(
    list.flatMap(({ type, requiredPictures }) =>
      (CLIENT_TYPES.get(type) ?? []).map((known) => new DocumentType(known, requiredPictures)),
    ),
  );

export const mapDocumentsTypeToServer = (type: DocumentsTypes) =>
  [...CLIENT_TYPES].find(([, known]) => known.includes(type))?.[0];
