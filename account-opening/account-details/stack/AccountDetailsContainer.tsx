import { Freeze } from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OaaLoading } from '../../feedback';
import { AccountDetailsContextProvider } from '../state/context';
import { useAccountDetailsContainer } from './useAccountDetailsContainer';

/** Holds the answers for as long as the client is at the account's details. */
export function AccountDetailsContainer({ children }: { children: ReactNode }) {
  const { isLoading, extraValue, accountApplication } = useAccountDetailsContainer();
  return (
    <>
      <Freeze freeze={isLoading} placeholder={<OaaLoading />}>
        <AccountDetailsContextProvider initialValue={accountApplication} extraValue={extraValue}>
          {children}
        </AccountDetailsContextProvider>
      </Freeze>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <OaaLoading />
        </View>
      )}
    </>
  );
}
