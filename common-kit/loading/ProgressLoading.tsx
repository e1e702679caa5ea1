import { ProgressCircle } from '@tolvar/design-system';
import { Box, type BoxProps } from '../boxes/Box';
import { TypographyBox } from '../boxes/TypographyBox';
import { SafeArea } from '../controls';
import { useAppTheme } from '../theme/appTheme';
import { translate } from '../translation/translation';
import { SpinnerBox } from './SpinnerBox';

export const LOADING_BOX_ID = { TITLE: 'loading-title', SUB_TITLE: 'loading-sub-title' } as const;

export type ProgressLoadingProps = Pick<BoxProps, 'px' | 'testID'> & {
  title?: string;
  /** Shown under a title only. */
  subTitle?: string;
  /** In percent. */
  progress?: number;
};

/** In place of a whole screen, while something is prepared or saved. */
export function ProgressLoading({
  title,
  subTitle,
  progress,
  px = 24,
  testID,
}: ProgressLoadingProps) {
  return (
    <SafeArea bg={useAppTheme().colors.background}>
      <Box flex={1} px={px} alignItems="center" justifyContent="center" testID={testID}>
        {progress === undefined ? (
          <SpinnerBox size="large" />
        ) : (
          <ProgressCircle size="large" progress={progress} />
        )}
        {title ? (
          <>
            <TypographyBox
              variant="DisplayS"
              mt={32}
              textAlign="center"
              testID={LOADING_BOX_ID.TITLE}
            >
              {title}
            </TypographyBox>
            <TypographyBox mt={16} textAlign="center" testID={LOADING_BOX_ID.SUB_TITLE}>
              {subTitle || translate('common.loadingSubTitle')}
            </TypographyBox>
          </>
        ) : null}
      </Box>
    </SafeArea>
  );
}
