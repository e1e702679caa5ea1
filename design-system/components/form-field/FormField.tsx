import { memo, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { BottomContent, type BottomContentProps, type BottomPart } from './BottomContent';
import { Label } from './styles';

export type FormFieldProps = Omit<BottomContentProps, 'hasError' | 'hasHelpText' | 'testingIDs'> & {
  children?: ReactNode;
  label?: string;
  /** Draws a label of its own in place of `label`. */
  renderLabel?: () => ReactNode;
  labelStyle?: StyleProp<TextStyle>;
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
      {renderLabel
        ? renderLabel()
        : label && (
            <Label style={labelStyle} {...ids?.label}>
              {label}
            </Label>
          )}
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
