import { useAmplitude, useDrawerNavigation } from '@tolvar/app';
import { IconButton } from '@tolvar/common-kit';
import { getAmplitudeScreenPath } from '../../model/analytics';

type DrawerButtonProps = { testID: string; bg?: string; accountProductType?: string };

export function DrawerButton({ testID, bg, accountProductType }: DrawerButtonProps) {
  const { openDrawer } = useDrawerNavigation();
  const { onTrack } = useAmplitude();
  const onDrawerPress = () => {
    openDrawer();
    onTrack('Hamburger Menu Opened', {
      path: getAmplitudeScreenPath(accountProductType),
      event_source: 'Tolvar Mobile',
    });
  };
  return <IconButton iconName="menu" testID={`${testID}-drawer`} bg={bg} onPress={onDrawerPress} />;
}
