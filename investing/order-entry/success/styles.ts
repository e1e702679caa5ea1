import type { AppTheme } from '@tolvar/common-kit';
import { COLUMN_WIDTH } from '@tolvar/design-system';
import { StyleSheet } from 'react-native';

export const getStyles =
  ({ width, height }: { width: number; height: number }) =>
  ({ colors }: AppTheme) =>
    StyleSheet.create({
      background: {
        position: 'absolute',
        top: height / 2,
        width,
        height,
        borderRadius: height / 2,
        backgroundColor: colors.green.lvl1,
      },
      statusBar: {
        position: 'absolute',
        top: 0,
        left: 0,
        right: 0,
        backgroundColor: colors.grey.lvl1,
      },
      safeArea: { flex: 1, position: 'relative' },
      wrapper: {
        flex: 1,
        width: Math.min(width, COLUMN_WIDTH),
        alignItems: 'center',
        justifyContent: 'flex-end',
        paddingHorizontal: 24,
      },
    });
