import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getSpokenName } from '../../icons/spokenNames';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { Button } from '../button/Button';
import { Input, type InputProps } from '../input/Input';
import { Shadow } from '../shadow/Shadow';
import { useSearchInputProps } from './useSearchInputProps';

type SearchHeaderProps = Omit<InputProps, 'ref' | 'children'> & {
  searchValue: string;
  onSearchInputChange?: (text: string) => void;
  /** Called once the clear icon has emptied the input. */
  onInputActionableIconPress: () => void;
  onInputSupportiveIconPress?: () => void;
  cancelButtonText?: string;
  onCancelPress?: () => void;
  /** For a header over content that is scrolled under it. */
  showShadow?: boolean;
  children?: ReactNode;
};

/** A search field with a way to cancel, for a page that has its own results. */
export function SearchHeader({
  searchValue,
  onSearchInputChange,
  onInputActionableIconPress,
  onInputSupportiveIconPress,
  cancelButtonText = 'Cancel',
  onCancelPress,
  showShadow = false,
  children,
  ...inputProps
}: SearchHeaderProps) {
  const { fdsColors, sizes } = useFernlightProvider().theme;
  const { inputRef, handleSearchInputClear } = useSearchInputProps({ onInputActionableIconPress });
  const { testID } = inputProps;

  return (
    <View>
      <View
        style={{
          flexDirection: 'row',
          paddingHorizontal: sizes.s,
          paddingVertical: 10,
          zIndex: 1,
        }}
      >
        <Input
          accessibilityLabel={inputProps.label || inputProps.hintText || getSpokenName('search')}
          {...inputProps}
          ref={inputRef}
          value={searchValue}
          onChangeText={onSearchInputChange}
          showSupportiveIcon
          supportiveIconProps={{ name: 'search' }}
          onSuportiveIconPress={onInputSupportiveIconPress}
          showActionableIcon={searchValue !== ''}
          actionableIconProps={{ name: 'cancelOutline', fill: fdsColors.body600 }}
          onActionableIconPress={handleSearchInputClear}
          style={[{ flex: 1 }, inputProps.style]}
        />
        <Button
          variant="TextPrimary"
          widthSize="padding"
          title={cancelButtonText}
          onPress={onCancelPress}
          style={{ marginLeft: sizes.xxs }}
          testID={testID && `${testID}-cancel`}
        />
        {showShadow && <Shadow direction="down" />}
      </View>
      {children}
    </View>
  );
}
