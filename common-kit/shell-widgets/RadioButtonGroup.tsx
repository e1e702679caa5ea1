import { getTestId, kebabCase, RadioButton, RadioButtonErrorMessage } from '@tolvar/design-system';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../boxes/Box';

type Props = {
  options: readonly { title: string; subTitle?: string; disabled?: boolean }[];
  /** Index of the chosen option. */
  selected?: number;
  setSelected: (index: number) => void;
  parentId?: string;
  style?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  hasError?: string | null;
};

export function RadioButtonGroup({
  options,
  selected,
  setSelected,
  parentId,
  style,
  isDisabled = false,
  hasError,
}: Props) {
  return (
    <Box style={style}>
      {options.map(({ title, subTitle, disabled }, index) => {
        const isActive = selected === index;
        return (
          <Box key={`${title}-${subTitle}`} mb={20}>
            <RadioButton
              label={title}
              isActive={isActive}
              isDisabled={isDisabled || disabled}
              onPress={() => setSelected(index)}
              hasError={!!hasError}
              testID={getTestId({
                parentId,
                baseId: 'radio-button-group',
                id: kebabCase(`${title} ${isActive ? 'on' : 'off'}`),
              })}
            />
          </Box>
        );
      })}
      {!!hasError && <RadioButtonErrorMessage label={hasError} textSize="small" />}
    </Box>
  );
}
