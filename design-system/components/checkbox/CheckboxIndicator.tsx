import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { getTestingIdProperties, type TestingIDs } from '../../test-ids/testingIds';
import { CheckboxBox } from './CheckboxBox';

type CheckboxIndicatorProps = ComponentProps<typeof View> & {
  value: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  hasError?: boolean;
  isIndeterminate?: boolean;
  testingIDs?: TestingIDs<'icon'>;
};

/** The box alone, for rows that take the press themselves. */
export const CheckboxIndicator = ({
  value,
  isDisabled = false,
  isReadOnly = false,
  hasError = false,
  isIndeterminate = false,
  style,
  testingIDs,
  ...props
}: CheckboxIndicatorProps) => (
  <View {...props} style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
    <CheckboxBox
      value={value}
      isDisabled={isDisabled}
      isReadOnly={isReadOnly}
      hasError={hasError}
      isIndeterminate={isIndeterminate}
      iconIds={getTestingIdProperties(testingIDs)?.icon}
    />
  </View>
);
