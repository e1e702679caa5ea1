import { getStaticTestIdProps } from '@tolvar/common-kit';
import { TouchableOpacity } from 'react-native';
import { SettingsListItem, type SettingsListItemProps } from './SettingsListItem';

export const INTERACTIVE_SETTINGS_LIST_ITEM_ID = {
  BUTTON: 'interactive-settings-list-item-button',
} as const;

type InteractiveSettingsListItemProps = SettingsListItemProps & {
  onPress: () => void;
  disabled?: boolean;
};

/** A row that reacts wherever it is pressed. */
export const InteractiveSettingsListItem = ({
  onPress,
  disabled = false,
  ...props
}: InteractiveSettingsListItemProps) => (
  <TouchableOpacity
    disabled={disabled}
    onPress={onPress}
    {...getStaticTestIdProps(INTERACTIVE_SETTINGS_LIST_ITEM_ID.BUTTON)}
  >
    <SettingsListItem {...props} />
  </TouchableOpacity>
);
