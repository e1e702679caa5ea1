export const DeviceTypes = {
  PhoneSms: 'PhoneSms',
  PhoneCall: 'PhoneCall',
  Email: 'Email',
  Authenticator: 'Authenticator',
} as const;
export type DeviceTypes = keyof typeof DeviceTypes;

const METHODS: Record<DeviceTypes, string> = {
  PhoneSms: 'Text',
  PhoneCall: 'Call',
  Email: 'Email',
  Authenticator: 'Authenticator',
};

export const deviceTypeToMfaMethods = (deviceType?: DeviceTypes | null) =>
  deviceType ? METHODS[deviceType] : undefined;
