import { Divider, getTestIdProps, Icon, type TypographyVariant } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../boxes/Box';
import { TouchableBox } from '../boxes/TouchableBox';
import { TypographyBox } from '../boxes/TypographyBox';
import { space } from '../constants';
import { useTheme } from '../shell-context/theme';

export const MENU_LIST_ITEM_ID = 'menu-list-item';

type Props = {
  name: string;
  onPress?: () => void;
  description?: string;
  testId?: string;
  titleTextStyle?: TypographyVariant;
  prefix?: ReactNode;
  nameSuffix?: ReactNode;
  /** In place of the arrow. */
  suffix?: ReactNode;
  customWrapperStyle?: StyleProp<ViewStyle>;
  showDivider?: boolean;
  iconSize?: number;
};

export function MenuListItem({
  name,
  onPress,
  description,
  testId,
  titleTextStyle = 'BodyM',
  prefix,
  nameSuffix,
  suffix,
  customWrapperStyle,
  showDivider = false,
  iconSize = 24,
}: Props) {
  const { text, textSecondary } = useTheme().colors;
  const idOf = (id: string) => getTestIdProps({ parentId: testId, baseId: MENU_LIST_ITEM_ID, id });
  return (
    <>
      <TouchableBox
        onPress={onPress}
        testID={testId}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        py={space[12]}
        style={customWrapperStyle}
      >
        <Box flex={1}>
          <Box flexDirection="row" alignItems="center">
            {prefix}
            <TypographyBox
              variant={titleTextStyle}
              color={text}
              pl={prefix ? 16 : 0}
              pr={nameSuffix ? 8 : 0}
              style={{ flexShrink: 1 }}
              {...idOf(`${name.toLowerCase()}-text`)}
            >
              {name}
            </TypographyBox>
            {nameSuffix}
          </Box>
          {!!description && (
            <TypographyBox variant="BodyS" color={textSecondary} {...idOf('description')}>
              {description}
            </TypographyBox>
          )}
        </Box>
        {suffix ? (
          <Box ml={24}>{suffix}</Box>
        ) : (
          <Icon name="chevronRight" size={iconSize} fill={text} />
        )}
      </TouchableBox>
      {showDivider && <Divider variant="NormalLine" />}
    </>
  );
}
