import { useMount } from '@tolvar/common-kit';
import { useState } from 'react';
import type {
  NotificationGroup,
  NotificationSettingsService,
} from './PushNotificationSettingsService';

type Options = {
  notificationSettingsService: NotificationSettingsService;
  displayErrorToast: () => void;
  startLoading: (id: string) => void;
  stopLoading: (id: string) => void;
};

export function usePushNotificationSettings({
  notificationSettingsService,
  displayErrorToast,
  startLoading,
  stopLoading,
}: Options) {
  const [isLoadingGroups, setIsLoadingGroups] = useState(true);
  const [notificationGroups, setNotificationGroups] = useState<NotificationGroup[]>([]);
  const [hasFetchError, setHasFetchError] = useState(false);

  const load = async () => {
    try {
      const { notificationGroups: groups } = await notificationSettingsService.fetchSettings();
      if (groups.length) setNotificationGroups(groups);
      else setHasFetchError(true);
    } catch {
      setHasFetchError(true);
    }
    setIsLoadingGroups(false);
  };
  useMount(() => void load());

  const change = async (group: NotificationGroup) => {
    startLoading(group.id);
    try {
      const updated = await notificationSettingsService.updateSettings(group);
      setNotificationGroups((groups) =>
        groups.map((one) => (one.id === updated.id ? updated : one)),
      );
    } catch {
      displayErrorToast();
    }
    stopLoading(group.id);
  };
  const handleUpdateSettings = (group: NotificationGroup) => () => void change(group);

  return { isLoadingGroups, notificationGroups, hasFetchError, handleUpdateSettings };
}
