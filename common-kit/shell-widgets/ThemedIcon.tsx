import { Icon, type IconProps } from '@tolvar/design-system';
import { useAppTheme } from '../theme/appTheme';

type Props = Omit<IconProps, 'name'> & { nameInDark: string; nameInLight: string };

export const ThemedIcon = ({ nameInDark, nameInLight, ...props }: Props) => (
  <Icon {...props} name={useAppTheme().dark ? nameInDark : nameInLight} />
);
