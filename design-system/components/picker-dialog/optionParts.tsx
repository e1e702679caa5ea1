import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { styled } from '../../theme/styled';
import type { FernlightTheme, TestingMapper } from '../../theme/types';
import { TouchArea } from '../touch-area/TouchArea';
import type { PaddingDensity } from './types';

export const getLabelColor = ({ fdsColors }: FernlightTheme, isDisabled?: boolean) =>
  isDisabled ? fdsColors.body400 : fdsColors.bodyContrast100;

export const getDescriptionColor = ({ fdsColors }: FernlightTheme, isDisabled?: boolean) =>
  isDisabled ? fdsColors.body400 : fdsColors.body600;

/** How a row of the list gets its test ids. */
export type RowIds = {
  testID?: string;
  index: number;
  testingMapper?: TestingMapper;
  /** Id properties that all rows share; each row adds its index. */
  testingID?: Record<string, string>;
};

/** Id properties of a row ("") or of one of its parts. */
export const getRowIds = (
  { testID, index, testingMapper = (id) => ({ testID: id }) }: RowIds,
  part = '',
): Record<string, string> =>
  testID ? testingMapper(`${testID}-option-${index}${part}`, index) : {};

const getSharedIds = ({ testingID = {}, index }: RowIds) =>
  Object.fromEntries(Object.entries(testingID).map(([name, id]) => [name, `${id}-${index}`]));

type OptionTouchAreaProps = RowIds & {
  isSelected?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
  children: ReactNode;
};

export function OptionTouchArea({
  isSelected,
  isDisabled,
  onPress,
  children,
  ...ids
}: OptionTouchAreaProps) {
  return (
    <TouchArea
      role="radio"
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      {...getRowIds(ids)}
      {...getSharedIds(ids)}
    >
      {children}
    </TouchArea>
  );
}

export const OptionBox = styled(View)<{ paddingDensity?: PaddingDensity; isMarked?: boolean }>({
  styles: ({ fdsColors, sizes }, { paddingDensity, isMarked }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: sizes.xxs,
    paddingVertical: paddingDensity === 'compact' ? sizes.micro : sizes.xxxs,
    backgroundColor: isMarked ? fdsColors.body300 : 'transparent',
  }),
});

type OptionIconProps = { iconName?: string; iconColor?: string; isDisabled?: boolean } & RowIds;

export function OptionIcon({ iconName, iconColor, isDisabled, ...ids }: OptionIconProps) {
  const { theme } = useFernlightProvider();
  if (!iconName) return null;
  return (
    <Icon
      name={iconName}
      size={24}
      fill={iconColor ?? getLabelColor(theme, isDisabled)}
      style={{ marginRight: theme.sizes.micro }}
      {...getRowIds(ids, '-icon')}
    />
  );
}

export const OptionLabel = styled(Typography)<{ isDisabled?: boolean }>({
  properties: { variant: 'BodyM' },
  styles: (theme, { isDisabled }) => ({ color: getLabelColor(theme, isDisabled) }),
});

/** The second text, under the label. */
export const OptionDescription = styled(Typography)<{ isDisabled?: boolean }>({
  properties: { variant: 'BodyS' },
  styles: (theme, { isDisabled }) => ({
    color: getDescriptionColor(theme, isDisabled),
    marginTop: theme.sizes.nano,
  }),
});
