import { Freeze } from '@tolvar/common-kit';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { OaaLoading } from '../../feedback';
import { KycProfileContext } from '../context';
import { useKycProfileContainer } from './useKycProfileContainer';

type Props = { children: (start: { initialRouteName?: string }) => ReactElement };

/** Holds what the profile's screens share for as long as the client is in them. */
export function KycProfileContainer({ children }: Props) {
  const { contextValue, isLoading, initialRouteName } = useKycProfileContainer();
  return (
    <>
      <Freeze freeze={isLoading}>
        <KycProfileContext value={contextValue}>{children({ initialRouteName })}</KycProfileContext>
      </Freeze>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <OaaLoading />
        </View>
      )}
    </>
  );
}
