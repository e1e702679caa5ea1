import { FieldErrorContainer } from '@tolvar/common-kit/forms';
import { COMMON } from '@tolvar/common-kit/translation';
import { Checkbox, Input, type InputProps } from '@tolvar/design-system';
import { IS_ANDROID } from '@tolvar/platform/os';
import { useState } from 'react';
import { t } from '../../locales/keys';
import { getNextKey, useSignUpField } from './useSignUpField';

type PasswordInputFieldProps = Omit<
  InputProps,
  'value' | 'error' | 'onChangeText' | 'onFocus' | 'onBlur' | 'ref'
> & {
  fieldName: string;
  inputRef?: InputProps['ref'];
  onNext?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  showVisibilityCheckBox?: boolean;
};

/** A password, hidden until the client wants to see it. */
export function PasswordInputField({
  fieldName,
  inputRef,
  onNext,
  onFocus,
  onBlur,
  showVisibilityCheckBox = false,
  hasError = false,
  testID,
  ...props
}: PasswordInputFieldProps) {
  const { value, message, ...field } = useSignUpField(fieldName);
  const nextKey = getNextKey(onNext);
  const [isHidden, setIsHidden] = useState(true);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FieldErrorContainer hasError={!!message} fieldName={fieldName}>
      <Input
        autoCapitalize="none"
        autoCorrect={false}
        {...props}
        {...nextKey}
        ref={inputRef}
        value={value}
        error={message}
        hasError={hasError || !!message}
        secureTextEntry={isHidden}
        keyboardType={!isHidden && IS_ANDROID ? 'visible-password' : 'default'}
        showActionableIcon={isFocused && value !== ''}
        actionableIconProps={{ name: 'cancelOutline' }}
        onActionableIconPress={() => field.onChange('')}
        onChangeText={field.onChange}
        onFocus={() => {
          setIsFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          field.onBlur();
          setIsFocused(false);
          onBlur?.();
        }}
        testID={testID}
      />
      {showVisibilityCheckBox && (
        <Checkbox
          textSize="small"
          label={t(COMMON.components.phoneInput.showPassword)}
          value={!isHidden}
          onValueChange={(isShown) => setIsHidden(!isShown)}
          containerStyle={{ marginTop: 12 }}
          testingIDs={
            testID
              ? { label: `${testID}-checkbox-label`, icon: `${testID}-checkbox-icon` }
              : undefined
          }
        />
      )}
    </FieldErrorContainer>
  );
}
