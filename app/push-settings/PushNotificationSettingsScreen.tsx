import { useNavigation } from '@react-navigation/native';
import { PushNotificationSettings } from './PushNotificationSettings';
import { PushNotificationSettingsProvider } from './PushNotificationSettingsContext';

export function PushNotificationSettingsScreen() {
  const { goBack } = useNavigation();
  return (
    <PushNotificationSettingsProvider>
      <PushNotificationSettings goBack={() => goBack()} />
    </PushNotificationSettingsProvider>
  );
}
