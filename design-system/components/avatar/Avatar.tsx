import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { usePressed } from '../../hooks/usePressed';
import { Icon, type IconProps } from '../../icons/Icon';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { useFernlightProvider } from '../../theme/FernlightContext';
import type { FernlightTheme } from '../../theme/types';
import { TouchArea } from '../touch-area/TouchArea';

/** Diameters of the circle, its icon and its dot; then the edit control, its icon and its place. */
const getGeometry = ({ nano, micro, xxxs, xxs, xs, s, m, l, ...sizes }: FernlightTheme['sizes']) =>
  ({
    s: [s, xxs, nano],
    m: [m, xs, 6],
    l: [l, s, micro, xxs, micro, -9],
    xxl: [sizes.xxl, 28, 10, xs, 9, -11],
    xxxl: [sizes.xxxl, m, xxxs, s, xxs, -15],
    huge: [sizes.huge, 36, 14, s, xxs, -15],
    mega: [sizes.mega, sizes.xxxl, xxs, m, xs, -17],
  }) as const;

type AvatarProps = Omit<ComponentProps<typeof TouchArea>, 'children' | 'style' | 'ref'> & {
  /** Its diameter among the theme's sizes, from 24 ("s") to 80 ("mega"). */
  size?: keyof ReturnType<typeof getGeometry>;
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
  const [circle, icon, dot, edit, editIcon, editPlace] = getGeometry(sizes)[size];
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
      style={[getCircle(circle, isPressed), containerStyle]}
    >
      {showBadge && (
        <View
          {...ids?.badge}
          style={{
            position: 'absolute',
            top: -2,
            right: -2,
            width: dot + 2,
            height: dot + 2,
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
            getCircle(edit, isEditPressed),
            { position: 'absolute', bottom: -2, right: editPlace },
            editIconContainerStyle,
          ]}
        >
          <Icon name={editIconName} size={editIcon} fill={fill} {...editIconProps} />
        </TouchArea>
      )}
    </TouchArea>
  );
}
