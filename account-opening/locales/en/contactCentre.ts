export const contactCentre = {};
