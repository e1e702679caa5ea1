import type { HttpClient } from '@tolvar/app';
import { ProfileContexts } from '../model/enumerations';
import type {
  CustomerName,
  DateOfBirthRequest,
  EmailValidateRequest,
  EmailVerifyRequest,
  InternationalPhoneReasonRequest,
  MaritalStatusRecord,
  PersonalProfile,
  PhoneValidateRequest,
  PhoneVerifyRequest,
  ProfileAddress,
} from '../model/personal';
import { createProfileRequest, type ProfileRequest, toProfile } from './request';

/** Who the client is, and how to reach him. */
export class CustomerProfileService {
  private readonly request: ProfileRequest;

  constructor(httpClient: HttpClient, profileContext: ProfileContexts = ProfileContexts.KYC) {
    this.request = createProfileRequest(httpClient, profileContext);
  }

  /** Has a code sent. The answer may hold it, so it is never shown, kept or reported. */
  validatePhoneNumber(request: PhoneValidateRequest) {
    return this.request('post', '/communication/phone-number/validate', request);
  }

  async verifyPhoneNumber(request: PhoneVerifyRequest) {
    await this.request('post', '/communication/phone-number/verify', request);
  }

  async updateInternationalPhoneReason(request: InternationalPhoneReasonRequest) {
    await this.request('patch', '/communication/phone/international-reason', request);
  }

  /** Has a code sent. The answer may hold it, so it is never shown, kept or reported. */
  validateEmail(request: EmailValidateRequest) {
    return this.request('post', '/communication/email/validate', request);
  }

  async verifyEmail(request: EmailVerifyRequest) {
    await this.request('post', '/communication/email/verify', request);
  }

  async getBasic() {
    return toProfile<PersonalProfile>(await this.request('get', '/basic'));
  }

  async updateCustomerName(request: CustomerName) {
    await this.request('patch', '/customer-name', request);
  }

  async updateCustomerDateOfBirth(request: DateOfBirthRequest) {
    await this.request('patch', '/customer-date-of-birth', request);
  }

  async updateCustomerMaritalStatus(request: MaritalStatusRecord) {
    await this.request('patch', '/customer-marital-status', request);
  }

  async updateCustomerResidentialAddress(request: ProfileAddress) {
    await this.request('patch', '/customer-residential-address', request);
  }
}
