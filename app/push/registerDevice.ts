import { crashlyticsReport } from '@tolvar/common-kit';
import { getDeviceId } from '@tolvar/platform/device';
import { IS_IOS } from '@tolvar/platform/os';
import { getPushToken } from '@tolvar/platform/push';
import { REST_ENDPOINTS } from '../analytics/params';
import { apiClient } from '../http/apiClient';
import { TOLVARMOBILE_PLATFORM_ID } from '../model/platformId';
import { getSession } from '../session/session';

type Device = {
  tokenType: 'fcm';
  token: string;
  deviceId: string;
  deviceType: 'android' | 'ios';
  platformId: number;
};

export async function registerDevice(body: Device) {
  await apiClient.post(`${REST_ENDPOINTS.NOTIFICATIONS}/register-device`, body);
  return true;
}

/** From now on this phone gets the messages for the client who has signed in. */
export async function registerThisDevice() {
  const session = getSession();
  let deviceId: string;
  let token: string;
  try {
    deviceId = await getDeviceId();
    token = await getPushToken();
  } catch {
    return;
  }
  if (!token || session !== getSession()) return;
  try {
    await registerDevice({
      tokenType: 'fcm',
      token,
      deviceId,
      deviceType: IS_IOS ? 'ios' : 'android',
      platformId: TOLVARMOBILE_PLATFORM_ID,
    });
  } catch (error) {
    crashlyticsReport(error, '[Push notifications register device API]');
  }
}
