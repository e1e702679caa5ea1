import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { usePressed } from '../../hooks/usePressed';
import { Icon, type IconProps } from '../../icons/Icon';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { useFernlightProvider } from '../../theme/FernlightContext';
import type { FernlightTheme } from '../../theme/types';
import { TouchArea } from '../touch-area/TouchArea';

type AvatarSize = 's' | 'm' | 'l' | 'xxl' | 'xxxl' | 'huge' | 'mega';
type Geometry = {
  icon: number;
  badge: number;
  /** Small avatars have no room for an edit control. */
  edit?: { diameter: number; icon: number; right: number };
};

function getGeometry(sizes: FernlightTheme['sizes']): Record<AvatarSize, Geometry> {
  const { nano, micro, xxxs, xxs, xs, s, m, xxxl } = sizes;
  return {
    s: { icon: xxs, badge: nano },
    m: { icon: xs, badge: 6 },
    l: { icon: s, badge: micro, edit: { diameter: xxs, icon: micro, right: -9 } },
    xxl: { icon: 28, badge: 10, edit: { diameter: xs, icon: 9, right: -11 } },
    xxxl: { icon: m, badge: xxxs, edit: { diameter: s, icon: xxs, right: -15 } },
    huge: { icon: 36, badge: 14, edit: { diameter: s, icon: xxs, right: -15 } },
    mega: { icon: xxxl, badge: xxs, edit: { diameter: m, icon: xs, right: -17 } },
  };
}

type AvatarProps = Omit<ComponentProps<typeof TouchArea>, 'children' | 'style' | 'ref'> & {
  /** Its diameter among the theme's sizes, from 24 ("s") to 80 ("mega"). */
  size?: AvatarSize;
  isDisabled?: boolean;
  showBadge?: boolean;
  badgeColor?: string;
  /** In place of the icon. */
  content?: () => ReactNode;
  /** Adds an edit control to circles from the size "l" up. */
  onEditPress?: () => void;
  editIconName?: string;
  avatarIconProps?: Partial<IconProps>;
  editIconProps?: Partial<IconProps>;
  containerStyle?: StyleProp<ViewStyle>;
  editIconContainerStyle?: StyleProp<ViewStyle>;
  testingIDs?: TestingIDs<'badge' | 'touchableEditIcon'>;
};

/** A round picture of a person; with `onEditPress` the client can change it. */
export function Avatar({
  size = 'mega',
  isDisabled = false,
  showBadge = false,
  badgeColor,
  content,
  onPress,
  onEditPress,
  editIconName = 'edit',
  avatarIconProps,
  editIconProps,
  containerStyle,
  editIconContainerStyle,
  testID,
  testingIDs,
  ...props
}: AvatarProps) {
  const { fdsColors, sizes, surface } = useFernlightProvider().theme;
  const [isPressed, press] = usePressed(props);
  const [isEditPressed, pressEdit] = usePressed();
  const ids = useTestingIDs(testID, testingIDs, {
    badge: '{testID}-badge',
    touchableEditIcon: '{testID}-touchable-edit-icon',
  });
  const { icon, badge, edit } = getGeometry(sizes)[size];
  const fill = isDisabled ? fdsColors.body400 : fdsColors.bodyContrast100;
  const getCircle = (diameter: number, isDown: boolean): ViewStyle => ({
    width: diameter,
    height: diameter,
    borderRadius: surface.borderRadius.xl,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: surface.borderWidth.hairline,
    borderColor: fdsColors.body400,
    backgroundColor: isDown ? fdsColors.body300 : fdsColors.body100,
  });

  return (
    <TouchArea
      testID={testID}
      disabled={isDisabled}
      onPress={onPress}
      {...props}
      {...press}
      style={[getCircle(sizes[size], isPressed), containerStyle]}
    >
      {showBadge && (
        <View
          {...ids?.badge}
          style={{
            position: 'absolute',
            top: -2,
            right: -2,
            width: badge + 2,
            height: badge + 2,
            borderRadius: surface.borderRadius.xl,
            borderWidth: surface.borderWidth.thin,
            borderColor: fdsColors.body300,
            backgroundColor: badgeColor ?? fdsColors.primary500,
          }}
        />
      )}
      {content ? (
        content()
      ) : (
        <Icon name="identitySolid" size={icon} fill={fill} {...avatarIconProps} />
      )}
      {edit && onEditPress && (
        <TouchArea
          {...pressEdit}
          {...ids?.touchableEditIcon}
          disabled={isDisabled}
          onPress={onEditPress}
          style={[
            getCircle(edit.diameter, isEditPressed),
            { position: 'absolute', bottom: -2, right: edit.right },
            editIconContainerStyle,
          ]}
        >
          <Icon name={editIconName} size={edit.icon} fill={fill} {...editIconProps} />
        </TouchArea>
      )}
    </TouchArea>
  );
}
