import { useAppTheme } from '@tolvar/common-kit';
import { Input, type InputProps } from '@tolvar/design-system';
import { Pressable, View } from 'react-native';
import { LOCALES, t } from '../../locales/keys';

type FieldState = Pick<InputProps, 'value' | 'onChangeText'> & {
  /** How many user ids this phone remembers. */
  accountsLength: number;
  /** Otherwise the field opens the list of saved user ids. */
  isEditable: boolean;
};

type UserIdFieldProps = InputProps &
  FieldState & {
    onOpenSavedUsersDialog: () => void;
    userIdFieldInputRef?: InputProps['ref'];
  };

export function UserIdField({
  accountsLength,
  isEditable,
  onOpenSavedUsersDialog,
  userIdFieldInputRef,
  ...props
}: UserIdFieldProps) {
  const { value, actionableIcon, onChange } = useUserIdField({
    ...props,
    accountsLength,
    isEditable,
  });
  const hint = t(LOCALES.screens.signIn.userId);
  const input = (
    <Input
      {...props}
      {...actionableIcon}
      ref={userIdFieldInputRef}
      value={value}
      onChangeText={onChange}
      hintText={hint}
      autoCorrect={false}
      autoCapitalize="none"
      focusable={isEditable}
    />
  );
  if (isEditable) return input;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[hint, value].filter(Boolean).join(': ')}
      onPress={onOpenSavedUsersDialog}
    >
      <View style={{ pointerEvents: 'none' }}>{input}</View>
    </Pressable>
  );
}

export function useUserIdField({ accountsLength, isEditable, onChangeText, value }: FieldState) {
  const { colors } = useAppTheme();
  const hasChevron = accountsLength > 0 && !isEditable;
  return {
    colors,
    value,
    onChange: onChangeText,
    actionableIcon: hasChevron && {
      showActionableIcon: true,
      actionableIconProps: { name: 'chevronDown', fill: colors.textSecondary },
    },
  };
}
