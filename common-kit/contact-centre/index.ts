export { type ContactCenterHandle, ContactCentre } from './ContactCentre';
export { ContactOption } from './ContactOption';
export type { ContactCentreSettings } from './constants';
export { OperationHours } from './OperationHours';
