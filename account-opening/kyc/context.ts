import { createQueue } from '@tolvar/common-kit/queue';
import type { EmploymentValues, ProfilePhone } from '@tolvar/profile';
import { createContext, type Dispatch, type SetStateAction, useContext } from 'react';

type TypedPhone = {
  number: string;
  countryCode: string;
  reason?: string;
  otherReason?: string;
};

export type EmailVerification = {
  /** As the client has typed it. */
  email?: string;
  profileEmail?: { email: string; isVerified: boolean };
  /** Verified just now: the profile may say so only some seconds later. */
  verified?: string;
};

export type PhoneVerification = {
  /** As the client has typed it. */
  phone?: TypedPhone;
  profilePhone?: ProfilePhone | null;
  /** The number that was verified just now: the profile may say so only some seconds later. */
  verified?: string;
};

type Setter<Value> = Dispatch<SetStateAction<Value | undefined>>;

/** Answers that go from one screen to the next before they are saved. */
export type KycProfileContextValue = {
  emailVerification?: EmailVerification;
  setEmailVerification: Setter<EmailVerification>;
  phoneVerification?: PhoneVerification;
  setPhoneVerification: Setter<PhoneVerification>;
  employmentInformation?: EmploymentValues;
  setEmploymentInformation: Setter<EmploymentValues>;
  customerMaritalStatus?: { maritalStatus?: string };
  setCustomerMaritalStatus: Setter<{ maritalStatus?: string }>;
  /**
   * Reads and changes of the profile go one after the other, so that none undoes the one before it.
   * A task must not wait for another one that it puts into the queue.
   */
  enqueue: ReturnType<typeof createQueue>;
};

const doNothing = () => {};

export const initialKycProfileContextValue: KycProfileContextValue = {
  setEmailVerification: doNothing,
  setPhoneVerification: doNothing,
  setEmploymentInformation: doNothing,
  setCustomerMaritalStatus: doNothing,
  enqueue: createQueue(),
};

export const KycProfileContext = createContext(initialKycProfileContextValue);

export const useKycProfileContext = () => useContext(KycProfileContext);
