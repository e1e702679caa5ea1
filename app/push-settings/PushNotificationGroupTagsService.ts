import { useMemo } from 'react';
import { useRemoteConfig } from '../remote-config/useRemoteConfig';

/** Says which groups of messages this app offers. */
export interface PushNotificationGroupTagsService {
  getNotificationGroupTags(): Promise<string[]>;
}

export class InMemoryPushNotificationGroupTagsService implements PushNotificationGroupTagsService {
  async getNotificationGroupTags() {
    return ['tag1', 'tag2', 'tag3'];
  }
}

export function usePushNotificationGroupTagsServiceFactory(): PushNotificationGroupTagsService {
  const { getRemoteConfigs, getValue } = useRemoteConfig();
  return useMemo(
    () => ({
      async getNotificationGroupTags() {
        await getRemoteConfigs();
        return String(getValue('PUSH_NOTIFICATION_GROUP_TAGS')).split(',');
      },
    }),
    [getRemoteConfigs, getValue],
  );
}
