import { Box, type BoxProps, TypographyBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';

type IconTextProps = BoxProps & {
  icon: string;
  text: string;
  textID: string;
  iconID?: string;
};

/** Says why there are no rows. */
export const IconText = ({ icon, text, textID, iconID, ...props }: IconTextProps) => (
  <Box alignItems="center" justifyContent="center" px={24} {...props}>
    <Icon name={icon} size={24} testID={iconID} />
    <TypographyBox variant="BodyS" mt={12} textAlign="center" testID={textID}>
      {text}
    </TypographyBox>
  </Box>
);
