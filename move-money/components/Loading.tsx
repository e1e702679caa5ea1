import { Box, SafeArea, SpinnerBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { ProgressCircle } from '@tolvar/design-system';
import { LOCALES, t } from '../locales/keys';

export const LOADING_BOX_ID = {
  TITLE: 'loading-title',
  SUB_TITLE: 'loading-sub-title',
} as const;

type LoadingProps = {
  title?: string;
  /** Shown only with a title; a general text unless given. */
  subTitle?: string;
  /** In percent. Without it there is a spinner. */
  progress?: number;
  px?: number;
};

/** Fills the screen while the client has to wait. */
export function Loading({ title, subTitle, progress, px = 24 }: LoadingProps) {
  const { background } = useAppTheme().colors;
  return (
    <SafeArea bg={background}>
      <Box flex={1} px={px} alignItems="center" justifyContent="center">
        <Box mb={24}>
          {typeof progress === 'number' ? (
            <ProgressCircle size="large" progress={progress} />
          ) : (
            <SpinnerBox size="large" />
          )}
        </Box>
        {!!title && (
          <>
            <TypographyBox variant="DisplayS" textAlign="center" testID={LOADING_BOX_ID.TITLE}>
              {title}
            </TypographyBox>
            <TypographyBox
              variant="BodyM"
              textAlign="center"
              mt={16}
              px={36}
              testID={LOADING_BOX_ID.SUB_TITLE}
            >
              {subTitle || t(LOCALES.common.loadingSubTitle)}
            </TypographyBox>
          </>
        )}
      </Box>
    </SafeArea>
  );
}
