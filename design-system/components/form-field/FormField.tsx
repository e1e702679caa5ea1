import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { BottomContent, type BottomContentProps, type BottomPart } from './BottomContent';
import { FieldLabel, type FieldLabelProps } from './FieldLabel';

export type FormFieldProps = FieldLabelProps &
  Omit<BottomContentProps, 'hasError' | 'hasHelpText' | 'testingIDs'> & {
    children?: ReactNode;
    style?: StyleProp<ViewStyle>;
    testingIDs?: TestingIDs<'label' | BottomPart>;
  };

/** The frame of every input: a label above it, its errors or its help below. */
export const FormField = memo(function FormField({
  children,
  label,
  renderLabel,
  labelStyle,
  style,
  ...bottom
}: FormFieldProps) {
  const { error, helpText, testID, testingIDs } = bottom;
  const ids = useTestingIDs(testID, testingIDs, { label: '{testID}-label' });

  return (
    <View style={style}>
      <FieldLabel {...{ label, renderLabel, labelStyle }} {...ids?.label} />
      {children}
      <BottomContent
        {...bottom}
        hasError={hasErrorMessage(error)}
        hasHelpText={helpText !== undefined && helpText !== null}
      />
    </View>
  );
});

export const hasErrorMessage = (error: FormFieldProps['error']) => Boolean(error?.length);
