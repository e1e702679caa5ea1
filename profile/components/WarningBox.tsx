import { MessageBox } from '@tolvar/design-system';
import type { ReactNode } from 'react';

type Props = { message?: string; children?: ReactNode; testID?: string };

/** Below an item of the profile: what the client has to know before changing it. */
export const WarningBox = ({ message, children, testID }: Props) => (
  <MessageBox type="warning" iconName="alertOutline" content={message} testID={testID}>
    {children}
  </MessageBox>
);
