export const employmentTexts = { yes: 'Yes', no: 'No' };
