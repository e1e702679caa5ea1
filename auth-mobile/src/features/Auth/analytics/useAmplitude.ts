import { track } from '@tolvar/platform/product-analytics';

export const EventName = {
  userLogin: 'User Logged In',
  leadFormSubmit: 'Lead Form Submitted',
  mfaVerified: 'MFA Verified',
  userIdCreated: 'User ID Created',
  passwordCreated: 'Password Created',
} as const;
export type EventName = (typeof EventName)[keyof typeof EventName];

type ProductEvent = { eventName: EventName; [property: string]: string };
export type OnTrack = (event: ProductEvent) => void;

const amplitude: { onTrack: OnTrack } = {
  onTrack: ({ eventName, ...properties }) => track(eventName, properties),
};

export const useAmplitude = () => amplitude;
