import { createContext, type ReactNode, useContext, useState } from 'react';
import { apiClient } from '../http/apiClient';
import { HttpClient } from '../http/HttpClient';
import { usePushNotificationGroupTagsServiceFactory } from './PushNotificationGroupTagsService';
import {
  type NotificationSettingsService,
  PushNotificationSettingsService,
  PushNotificationSettingsServiceWithRetryDecorator,
  ThrowPushNotificationSettingsService,
} from './PushNotificationSettingsService';

type Services = { notificationSettingsService: NotificationSettingsService };

export const PushNotificationSettingsContext = createContext<Services>({
  notificationSettingsService: new ThrowPushNotificationSettingsService(),
});

export const usePushNotificationSettingsContext = () => useContext(PushNotificationSettingsContext);

export function PushNotificationSettingsProvider({ children }: { children: ReactNode }) {
  const pushNotificationGroupTagsService = usePushNotificationGroupTagsServiceFactory();
  const [services] = useState(() => ({
    notificationSettingsService: new PushNotificationSettingsServiceWithRetryDecorator({
      decoratee: new PushNotificationSettingsService({
        httpClient: new HttpClient(apiClient),
        pushNotificationGroupTagsService,
      }),
    }),
  }));
  return (
    <PushNotificationSettingsContext.Provider value={services}>
      {children}
    </PushNotificationSettingsContext.Provider>
  );
}
