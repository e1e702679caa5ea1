import { Alert } from 'react-native';
import type { AlertButton } from '.';

export const alert = (title: string, message?: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons);
