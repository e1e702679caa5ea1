import { SpinnerBox, useAppTheme } from '@tolvar/common-kit';
import { StyleSheet } from 'react-native';

export const LOADING_COMPONENT_ID = { CONTAINER: 'loading-component-container' } as const;

/** Covers the area of its parent. */
export function LoadingComponent() {
  const { styles } = useLoadingComponent();
  return <SpinnerBox size="small" style={styles.loading} testID={LOADING_COMPONENT_ID.CONTAINER} />;
}

export function useLoadingComponent() {
  const { colors } = useAppTheme();
  return {
    styles: {
      loading: [
        StyleSheet.absoluteFill,
        { backgroundColor: colors.background, alignItems: 'center', justifyContent: 'center' },
      ] as const,
    },
  };
}
