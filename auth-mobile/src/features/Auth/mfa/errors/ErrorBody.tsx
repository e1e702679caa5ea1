import { Box, TypographyBox } from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import { partId } from './partId';
import { ErrorPicture, type ErrorPictureName } from './pictures';

type ErrorBodyProps = {
  picture: ErrorPictureName;
  title: string;
  description: string;
  testID?: string;
  /** Below the description. */
  children?: ReactNode;
};

export const ErrorBody = ({ picture, title, description, testID, children }: ErrorBodyProps) => (
  <Box
    flex={1}
    alignItems="center"
    justifyContent="center"
    testID={partId(testID, 'content-container')}
  >
    <ErrorPicture name={picture} />
    <TypographyBox variant="DisplayS" role="heading" textAlign="center" mt={24} mb={10}>
      {title}
    </TypographyBox>
    <TypographyBox variant="BodyM" textAlign="center">
      {description}
    </TypographyBox>
    {children}
  </Box>
);
