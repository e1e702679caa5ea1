import { SafeArea, useAppTheme } from '@tolvar/common-kit';
import { NavigationHeader } from '@tolvar/common-kit/shell-widgets';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { KeyboardAvoidingViewWithButton } from '../../components/KeyboardAvoidingViewWithButton';

export type FormScreenProps = {
  title: string;
  /** Before the ids of the header's parts. */
  headerId: string;
  onBack: () => void;
  buttonTitle: string;
  /** Beside the spinner, while `isLoading`. */
  loadingLabel?: string;
  isLoading?: boolean;
  buttonId: string;
  /** What is wrong on the form once it has ended comes into view. */
  onPress: () => unknown;
  children: ReactNode;
  /** Of the room around the form. */
  style?: StyleProp<ViewStyle>;
};

/** A form with the way back above it and its button below. */
export const FormScreen = ({
  title,
  headerId,
  onBack,
  buttonTitle,
  buttonId,
  children,
  style,
  ...button
}: FormScreenProps) => (
  <SafeArea bg={useAppTheme().colors.background}>
    <NavigationHeader title={title} onBack={onBack} px={16} parentId={headerId} />
    <KeyboardAvoidingViewWithButton {...button} title={buttonTitle} buttonTestID={buttonId}>
      <View style={[{ paddingHorizontal: 24, paddingTop: 16, paddingBottom: 24 }, style]}>
        {children}
      </View>
    </KeyboardAvoidingViewWithButton>
  </SafeArea>
);
