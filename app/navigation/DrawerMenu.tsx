import { getStaticTestIdProps, TouchableBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { AmplitudeEvents, useAmplitude } from '../analytics/productAnalytics';
import { useDrawerNavigation } from './hooks';
import { useTheme } from './theme';

/** The button that opens the app's menu. */
export function DrawerMenu() {
  const { onTrack } = useAmplitude();
  const { openDrawer } = useDrawerNavigation();
  const { grey } = useTheme().colors;
  const onPress = () => {
    onTrack(AmplitudeEvents.MenuClicked);
    openDrawer();
  };
  return (
    <TouchableBox
      onPress={onPress}
      role="button"
      accessibilityLabel="drawer-menu"
      {...getStaticTestIdProps('drawer-menu')}
    >
      <Icon name="menu" size={24} fill={grey.lvl7} />
    </TouchableBox>
  );
}
