const getIds = (screen: string) => {
  const baseId = `pad-manual-upload-bank-account-${screen}`;
  return {
    HEADER: `${baseId}-header`,
    LOADING: baseId,
    SCROLL: `${baseId}-scroll-container`,
    DESCRIPTION: `${baseId}-description`,
    NEXT: `${baseId}-next-button`,
    baseId,
  };
};

const type = getIds('type');
export const PAD_MANUAL_UPLOAD_BANK_ACCOUNT_TYPE_ID = {
  ...type,
  OPTIONS: `${type.baseId}-options`,
};

const holder = getIds('holder');
export const PAD_MANUAL_UPLOAD_BANK_ACCOUNT_HOLDER_ID = {
  ...holder,
  SUB_DESCRIPTION: `${holder.baseId}-sub-description`,
  FIRST_NAME: `${holder.baseId}-first-name-input`,
  MIDDLE_NAME: `${holder.baseId}-middle-name-input`,
  LAST_NAME: `${holder.baseId}-last-name-input`,
};

const organization = getIds('organization');
export const PAD_MANUAL_UPLOAD_BANK_ACCOUNT_ORGANIZATION_ID = {
  ...organization,
  NAME: `${organization.baseId}-name-input`,
};

const information = getIds('information');
export const PAD_MANUAL_UPLOAD_BANK_ACCOUNT_INFORMATION_ID = {
  ...information,
  INSTITUTION: `${information.baseId}-financial-institution-picker`,
  SEARCH: `${information.baseId}-financial-institution-search`,
  TRANSIT_NUMBER: `${information.baseId}-transit-number-input`,
  ACCOUNT_NUMBER: `${information.baseId}-bank-account-number-input`,
};

const document = getIds('document');
export const PAD_MANUAL_UPLOAD_BANK_ACCOUNT_DOCUMENT_ID = {
  ...document,
  TYPE_OPTIONS: `${document.baseId}-type-options`,
  ERROR: `${document.baseId}-error-dialog`,
};
