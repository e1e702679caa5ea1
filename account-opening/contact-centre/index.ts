export type { ContactCenterHandle } from '@tolvar/common-kit/contact-centre';
export {
  CallOperationHoursBanner,
  OaaContactCenter,
  TextOperationHoursBanner,
} from './OaaContactCenter';
export { useContactCentre } from './useContactCentre';
