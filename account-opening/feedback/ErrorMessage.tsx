import { Box, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Illustration } from '@tolvar/common-kit/illustrations';

type ErrorMessageProps = {
  title: string;
  description: string;
  ids: { TITLE: string; DESCRIPTION: string; DARK_ICON: string; LIGHT_ICON: string };
};

/** Says in the middle of a screen that something failed. */
export function ErrorMessage({ title, description, ids }: ErrorMessageProps) {
  const { dark } = useAppTheme();
  return (
    <Box flex={1} px={24} alignItems="center" justifyContent="center">
      <Illustration name="genericError" testID={dark ? ids.DARK_ICON : ids.LIGHT_ICON} />
      <TypographyBox
        variant="DisplayS"
        mt={32}
        textAlign="center"
        role="heading"
        testID={ids.TITLE}
      >
        {title}
      </TypographyBox>
      <TypographyBox mt={16} textAlign="center" testID={ids.DESCRIPTION}>
        {description}
      </TypographyBox>
    </Box>
  );
}
