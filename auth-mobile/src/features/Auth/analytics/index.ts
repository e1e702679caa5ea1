export { DeviceTypes, deviceTypeToMfaMethods } from './mfaMethods';
export {
  GAScreenNames,
  loginCategoryGAParams,
} from './screenNames';
export { EventName, useAmplitude } from './useAmplitude';
