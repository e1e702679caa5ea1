export { DeviceTypes, deviceTypeToMfaMethods } from './mfaMethods';
export {
  GAScreenNames,
  loginCategoryGAParams,
} from './screenNames';
export { EventName, type OnTrack, type ProductEvent, useAmplitude } from './useAmplitude';
