import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { styled } from '../../theme/styled';
import type { FernlightTheme, TestingMapper } from '../../theme/types';
import { TouchArea } from '../touch-area/TouchArea';
import type { PaddingDensity, PickerOption } from './types';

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

export const OptionTouchArea = (props: OptionTouchAreaProps) => (
  <TouchArea
    role="radio"
    aria-checked={props.isSelected ?? false}
    disabled={props.isDisabled}
    onPress={props.onPress}
    {...getRowIds(props)}
    {...getSharedIds(props)}
  >
    {props.children}
  </TouchArea>
);

export type OptionRowProps = Omit<OptionTouchAreaProps, 'children'> &
  Pick<PickerOption, 'iconName' | 'iconColor'> & { paddingDensity?: PaddingDensity };

/** A pressable row with its leading icon; `isMarked` colours all of it. */
export function OptionRow(props: OptionRowProps & { isMarked?: boolean; children: ReactNode }) {
  const { theme } = useFernlightProvider();
  const { fdsColors, sizes } = theme;
  return (
    <OptionTouchArea {...props}>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          paddingHorizontal: sizes.xxs,
          paddingVertical: props.paddingDensity === 'compact' ? sizes.micro : sizes.xxxs,
          backgroundColor: props.isMarked ? fdsColors.body300 : 'transparent',
        }}
      >
        {props.iconName && (
          <Icon
            name={props.iconName}
            size={24}
            fill={props.iconColor ?? getLabelColor(theme, props.isDisabled)}
            style={{ marginRight: sizes.micro }}
            {...getRowIds(props, '-icon')}
          />
        )}
        {props.children}
      </View>
    </OptionTouchArea>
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
