import { Box, PreventNavigationBackAction, TypographyBox } from '@tolvar/common-kit';
import { translate } from '@tolvar/common-kit/translation';
import { Spinner } from '@tolvar/design-system';
import { LOCALES } from '../locales/keys';

const texts = LOCALES.loadingScreen;

/** While the firm looks at the pictures. Nobody can go back meanwhile. */
export const LoadingScreen = () => (
  <PreventNavigationBackAction>
    <Box flex={1} alignItems="center" justifyContent="center" px={24} gap={16}>
      <Spinner type="indeterminate" size="large" color="green" />
      <TypographyBox variant="DisplayS" role="heading" textAlign="center" testID="loading-title">
        {translate(texts.title)}
      </TypographyBox>
      <TypographyBox textAlign="center" testID="loading-description">
        {translate(texts.description)}
      </TypographyBox>
    </Box>
  </PreventNavigationBackAction>
);
