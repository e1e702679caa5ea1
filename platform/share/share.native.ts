import { Share } from 'react-native';
import type { SharedText } from '.';

export async function shareText({ message, title }: SharedText) {
  await Share.share({ message, title }, { subject: title, dialogTitle: title });
}
