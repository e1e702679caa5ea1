export { EmailChangeScreen } from './EmailChangeScreen';
export { EmailVerificationCodeScreen } from './EmailVerificationCodeScreen';
export { EmailVerificationScreen } from './EmailVerificationScreen';
export { InternationalPhoneScreen } from './InternationalPhoneScreen';
export { PhoneChangeScreen } from './PhoneChangeScreen';
export { PhoneVerificationCodeScreen } from './PhoneVerificationCodeScreen';
export { PhoneVerificationMethod } from './PhoneVerificationMethod';
export { PhoneVerificationScreen } from './PhoneVerificationScreen';
