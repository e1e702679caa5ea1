import type { MaritalStatus } from './enumerations';

/** Whatever the client has not told yet is missing or null. */
export type Told<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type CustomerName = { firstName: string; middleName?: string | null; lastName: string };

/** With the spouse's name and date of birth, where there is one. */
export type MaritalStatusRecord = Told<{
  maritalStatus: MaritalStatus;
  firstName: string;
  middleName: string;
  lastName: string;
  dateOfBirth: string;
}>;

export type ProfileAddress = Told<{
  type: string;
  postalCode: string;
  country: string;
  /** Two letters, in capitals. */
  countryCode: string;
  province: string;
  provinceCode: string;
  city: string;
  /** The whole line of the street, if the address is abroad. */
  streetName: string;
  streetType: string;
  streetDirection: string;
  streetNumber: string;
  streetSuffix: string;
  streetPrefix: string;
  unitNumber: string;
  status: string;
  /** The address as lines to show. */
  formattedAddress: string[];
}>;

export type ProfilePhone = Told<{
  phoneNumberType: string;
  /** For a North American number the ten digits, perhaps with an extension behind them. */
  phoneNumber: string;
  countryCode: string;
  /** The code of the reason for a number abroad; "Other" comes with the client's own words. */
  reasonForInternationalPhoneNumber: string;
  reasonForInternationalPhone: string;
  descriptionPhoneReason: string;
  status: string;
  isVerified: boolean;
  isVerifiable: boolean;
}>;

export type PersonalRecord = Told<{
  customerName: CustomerName;
  /** A day, written as its midnight without a zone. */
  dateOfBirth: string;
  maritalStatus: MaritalStatusRecord;
  address: ProfileAddress;
  email: string;
  isEmailVerified: boolean;
  phone: ProfilePhone;
  lastAnnualKycUpdate: string;
  hasAccountCompleted: boolean;
}>;

export type PersonalProfile = {
  profile: PersonalRecord;
  /** What the firm still reviews; all else in it is null. */
  pendingProfile?: PersonalRecord | null;
};

export type InternationalPhoneReasonRequest = {
  phoneReasonForInternationalNumber?: string;
  phoneReasonOther?: string;
};

export type PhoneValidateRequest = {
  /** By a call, not by a message. */
  byPhoneCall: boolean;
  phone: InternationalPhoneReasonRequest & {
    countryCode: string;
    /** With its "+" and calling code. */
    number: string;
  };
};

export type PhoneVerifyRequest = PhoneValidateRequest & { code: string };

export type EmailValidateRequest = { emailAddress: string };

export type EmailVerifyRequest = EmailValidateRequest & { code: string };

export type DateOfBirthRequest = { dateOfBirth: string };
