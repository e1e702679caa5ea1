import { Box, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Badge, Card, Icon } from '@tolvar/design-system';
import type { ViewStyle } from 'react-native';
import {
  SvgDefaultPassportId,
  SvgDefaultPassportIdDark,
  SvgDefaultPhotoId,
  SvgDefaultPhotoIdDark,
} from '../illustrations/photoIds';
import { LOCALES, t } from '../locales/keys';

const DRAWINGS = {
  defaultPhotoId: { light: SvgDefaultPhotoId, dark: SvgDefaultPhotoIdDark },
  defaultPassportId: { light: SvgDefaultPassportId, dark: SvgDefaultPassportIdDark },
};

type Props = {
  title: string;
  iconName: keyof typeof DRAWINGS;
  isRecommended?: boolean;
  onPress: () => void;
  borderStyle?: ViewStyle;
  testID: string;
};

/** One kind of ID among which the client chooses. */
export function PhotoIdCard({
  title,
  iconName,
  isRecommended,
  onPress,
  borderStyle,
  testID,
}: Props) {
  const { dark, colors } = useAppTheme();
  const Drawing = DRAWINGS[iconName][dark ? 'dark' : 'light'];
  return (
    <TouchableBox role="button" onPress={onPress} testID={testID}>
      <Card style={[{ flexDirection: 'row', alignItems: 'center' }, borderStyle]}>
        <Drawing size={54} />
        <Box flex={1} mx={16} alignItems="flex-start" gap={4}>
          <TypographyBox variant="Cta1">{title}</TypographyBox>
          {isRecommended && (
            <Badge
              text={t(LOCALES.PhotoIdCard.recommended)}
              variant="SecondaryMedium"
              type="Positive"
              style={{ maxWidth: 110, minHeight: 22 }}
            />
          )}
        </Box>
        <Icon name="chevronRight" size={24} fill={colors.text} />
      </Card>
    </TouchableBox>
  );
}
