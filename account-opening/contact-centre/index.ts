export { type ContactCenterHandle, OaaContactCenter } from './OaaContactCenter';
export { CallOperationHoursBanner, TextOperationHoursBanner } from './OperationHoursBanner';
