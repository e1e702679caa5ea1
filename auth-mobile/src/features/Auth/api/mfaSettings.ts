import { toFields, toText } from './replies';

export type MfaSettings = {
  /** The client wants a second step at every sign-in. */
  alwaysRequireMfa: boolean;
  authenticatorAppMfaEnabled: boolean;
  emailMfaEnabled: boolean;
  phoneMfaEnabled: boolean;
  verifiedEmailAddress: string | null;
  verifiedPhoneNumber: string | null;
};

export function toMfaSettings(body: unknown): MfaSettings {
  // Anything else would look like a client without any method.
  if (typeof body !== 'object' || !body) throw new Error('The settings are unreadable');
  const settings = toFields(body);
  return {
    alwaysRequireMfa: settings.alwaysRequireMfa === true,
    authenticatorAppMfaEnabled: settings.authenticatorAppMfaEnabled === true,
    emailMfaEnabled: settings.emailMfaEnabled === true,
    phoneMfaEnabled: settings.phoneMfaEnabled === true,
    verifiedEmailAddress: toText(settings.verifiedEmailAddress) ?? null,
    verifiedPhoneNumber: toText(settings.verifiedPhoneNumber) ?? null,
  };
}
