import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { Shadow } from '../shadow/Shadow';

/** A strip below the results, with a shadow over them. */
export function SearchFooter({ children }: { children?: ReactNode }) {
  const { fdsColors, sizes } = useFernlightProvider().theme;
  return (
    <View
      style={{
        width: '100%',
        paddingVertical: sizes.xxs,
        paddingHorizontal: sizes.s,
        backgroundColor: fdsColors.body200,
        zIndex: 1,
      }}
    >
      <Shadow direction="up" />
      {children}
    </View>
  );
}
