import type { ReactNode } from 'react';
import { View } from 'react-native';
import { COLUMN_WIDTH, ScreenWidthContext } from '../../hooks/screenWidth';

/** Fills a window's height. On a tablet it is a column in the middle. */
export const PageColumn = ({ children }: { children?: ReactNode }) => (
  <View style={{ flex: 1, width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' }}>
    <ScreenWidthContext value={COLUMN_WIDTH}>{children}</ScreenWidthContext>
  </View>
);
