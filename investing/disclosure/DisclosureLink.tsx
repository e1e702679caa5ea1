import { Box, type BoxProps, getTestId, TouchableBox, TypographyBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';

export const DISCLOSURE = { LINK: 'disclosure-link', HYPERLINK: 'disclosure-hyperlink' } as const;

type DisclosureLinkProps = BoxProps & { linkText: string; onPress: () => void };

/** The line under a list that opens the small print. */
export function DisclosureLink({
  testID: parentId,
  linkText,
  onPress,
  mt = 24,
  mb = 4,
  ...props
}: DisclosureLinkProps) {
  return (
    <Box {...props} mt={mt} mb={mb} flexDirection="row">
      <TouchableBox
        testID={getTestId({ parentId, baseId: DISCLOSURE.HYPERLINK })}
        onPress={onPress}
        flexDirection="row"
        alignItems="center"
      >
        <Icon name="helpOutline" size={20} />
        <TypographyBox
          variant="BodyS"
          ml={4}
          mb={2}
          testID={getTestId({ parentId, baseId: DISCLOSURE.LINK })}
        >
          {linkText}
        </TypographyBox>
      </TouchableBox>
    </Box>
  );
}
