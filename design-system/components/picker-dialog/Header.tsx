import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { TestingProperties } from '../../test-ids/testingIds';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { Divider } from '../divider/Divider';
import { Shadow } from '../shadow/Shadow';

type HeaderProps = {
  title?: string;
  /** Under the title, such as a search field. */
  ContentComponent?: ReactNode;
  showDivider?: boolean;
  showShadow?: boolean;
  testingIDs?: TestingProperties<'title' | 'divider' | 'shadow'>;
};

export function Header({
  title,
  ContentComponent,
  showDivider = false,
  showShadow,
  testingIDs,
}: HeaderProps) {
  const { fdsColors, sizes } = useFernlightProvider().theme;
  return (
    // Above the list, on which the shadow falls.
    <View style={{ backgroundColor: fdsColors.body100, zIndex: 1 }}>
      {!!title && (
        <Typography
          variant="Subtitle"
          role="heading"
          style={{ padding: sizes.xxs }}
          {...testingIDs?.title}
        >
          {title}
        </Typography>
      )}
      {ContentComponent && (
        <View style={{ paddingBottom: sizes.micro, paddingHorizontal: sizes.xxs }}>
          {ContentComponent}
        </View>
      )}
      {showDivider && <Divider variant="LightLine" {...testingIDs?.divider} />}
      {showShadow && <Shadow direction="down" width="100%" {...testingIDs?.shadow} />}
    </View>
  );
}
