import type { FormRule } from '@tolvar/common-kit/forms';
import type { TextKey } from '../../../locales/useTypedTranslation';
import { DocumentTypeName } from '../../../model/constants';
import type { ManualBankForm } from '../../../store/forms';

export const ACCOUNT_HOLDER_FIELD_MAX_LENGTH = 50;
export const ORGANIZATION_FIELD_MAX_LENGTH = 100;
export const TRANSIT_NUMBER_FIELD_MIN_LENGTH = 5;
export const TRANSIT_NUMBER_FIELD_MAX_LENGTH = 5;
export const ACCOUNT_NUMBER_FIELD_MAX_LENGTH = 12;

export const MAX_FILE_SIZE_IN_MB = 30;
export const MAX_FILE_SIZE_IN_BYTES = MAX_FILE_SIZE_IN_MB * 1024 * 1024;

export const SupportedFileTypeName = {
  Pdf: 'application/pdf',
  Jpeg: 'image/jpeg',
  Png: 'image/png',
  Tif: 'image/tif',
  Tiff: 'image/tiff',
} as const;

const supportedTypes: string[] = Object.values(SupportedFileTypeName);
export const isSupportedType = (type = '') => supportedTypes.includes(type);

const documentTypes: string[] = Object.values(DocumentTypeName);

const NUMBER_PATTERN = /\D/g;

/** What is pasted may have blanks and hyphens, which don't count. */
export const readDigits = (typed: string, atMost: number) =>
  typed.replace(NUMBER_PATTERN, '').slice(0, atMost);

/** A text that is missing is the first thing that a field says. */
type Rule = FormRule<ManualBankForm> & { message: TextKey };

export const HOLDER_RULES: readonly Rule[] = [
  {
    field: 'firstName',
    test: ({ firstName }) => !!firstName,
    message: 'padManualBankAccountHolder.errors.firstName.required',
  },
  {
    field: 'lastName',
    test: ({ lastName }) => !!lastName,
    message: 'padManualBankAccountHolder.errors.lastName.required',
  },
];

export const ORGANIZATION_RULES: readonly Rule[] = [
  {
    field: 'organizationName',
    test: ({ organizationName }) => !!organizationName,
    message: 'padManualBankAccountOrganization.errors.organizationName.required',
  },
];

export const ACCOUNT_RULES: readonly Rule[] = [
  {
    field: 'institutionId',
    test: ({ institutionId }) => institutionId !== undefined,
    message: 'padManualBankAccount.errors.financialInstitution.required',
  },
  {
    field: 'transitNumber',
    test: ({ transitNumber }) => !!transitNumber,
    message: 'padManualBankAccount.errors.transitNumber.required',
  },
  {
    field: 'transitNumber',
    test: ({ transitNumber }) => transitNumber.length >= TRANSIT_NUMBER_FIELD_MIN_LENGTH,
    message: 'padManualBankAccount.errors.transitNumber.min',
  },
  {
    field: 'accountNumber',
    test: ({ accountNumber }) => !!accountNumber,
    message: 'padManualBankAccount.errors.bankAccountNumber.required',
  },
];

export const DOCUMENT_RULES: readonly Rule[] = [
  {
    field: 'documentTypeName',
    test: ({ documentTypeName }) => documentTypes.includes(documentTypeName ?? ''),
    message: 'padManualBankAccountDocument.errors.documentTypeName.required',
  },
  {
    field: 'document',
    test: ({ document }) => !!document,
    message: 'padManualBankAccountDocument.errors.document.required',
  },
  {
    field: 'document',
    test: ({ document }) => (document?.size ?? 0) <= MAX_FILE_SIZE_IN_BYTES,
    message: 'padManualBankAccountDocument.errors.document.max',
  },
  {
    field: 'document',
    test: ({ document }) => isSupportedType(document?.type),
    message: 'padManualBankAccountDocument.errors.documentTypeName.type',
  },
];
