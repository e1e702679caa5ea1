import type { DeviceTypes } from '../../analytics';
import { toFields, toText } from '../../api/replies';
import { REST_ENDPOINTS } from '../../api/serviceWords';
import { authApiClient } from '../../config/authApiClient';

export type MfaSettings = {
  /** The client wants a second step at every sign-in. */
  alwaysRequireMfa: boolean;
  authenticatorAppMfaEnabled: boolean;
  emailMfaEnabled: boolean;
  phoneMfaEnabled: boolean;
  verifiedEmailAddress: string | null;
  verifiedPhoneNumber: string | null;
};

const addressOf = (baseUrl: string, operation: string) =>
  `${baseUrl}/${REST_ENDPOINTS.AUTHENTICATIONS}/${operation}`;

/** The token goes bare: this service knows no scheme word. */
const signed = (token: string) => ({ headers: { 'X-Authorization': token } });

export async function getMfaSettings(baseUrl: string, token: string): Promise<MfaSettings> {
  const { data } = await authApiClient.get<unknown>(
    addressOf(baseUrl, 'mfa-settings'),
    signed(token),
  );
  // Anything else would look like a client without any method.
  if (typeof data !== 'object' || !data) throw new Error('The settings are unreadable');
  const settings = toFields(data);
  return {
    alwaysRequireMfa: settings.alwaysRequireMfa === true,
    authenticatorAppMfaEnabled: settings.authenticatorAppMfaEnabled === true,
    emailMfaEnabled: settings.emailMfaEnabled === true,
    phoneMfaEnabled: settings.phoneMfaEnabled === true,
    verifiedEmailAddress: toText(settings.verifiedEmailAddress) ?? null,
    verifiedPhoneNumber: toText(settings.verifiedPhoneNumber) ?? null,
  };
}

export async function sendTOTP(baseUrl: string, token: string, device: DeviceTypes) {
  const { data } = await authApiClient.post<unknown>(
    addressOf(baseUrl, 'totp'),
    { device },
    signed(token),
  );
  return data;
}

export async function validateTOTP(
  baseUrl: string,
  token: string,
  device: DeviceTypes,
  code: string,
  trustDevice: boolean,
) {
  const { data, headers } = await authApiClient.post<unknown>(
    addressOf(baseUrl, 'totp/validate'),
    { device, code, trustDevice },
    signed(token),
  );
  const [cookies] = [headers['set-cookie']].flat();
  return { loginToken: toText(toFields(data).loginToken), cookies: toText(cookies) ?? '' };
}

export async function validateRecoveryCode(baseUrl: string, token: string, code: string) {
  const { data } = await authApiClient.post<unknown>(
    addressOf(baseUrl, 'recovery-code/validate'),
    { code },
    signed(token),
  );
  return { loginToken: toText(toFields(data).loginToken) };
}
