import { useNavigation } from '@react-navigation/native';
import { Box, getStaticTestIdProps, navigate, TypographyBox } from '@tolvar/common-kit';
import { Card, Icon } from '@tolvar/design-system';
import { observer } from 'mobx-react-lite';
import { usePromotionalBanners } from './usePromotionalBanners';

export const PromotionalBanners = observer(function PromotionalBanners() {
  const navigation = useNavigation();
  const { promotionalBanners } = usePromotionalBanners();
  return promotionalBanners.map(({ key, title, icon, iconSize, stackRoute, stackRouteParams }) => (
    <Box key={key} px={24} mb={16}>
      <PromotionalBanner
        title={title}
        iconName={icon}
        iconSize={iconSize}
        onPress={() => navigate(navigation, stackRoute, stackRouteParams)}
        testID="promotional-banner"
      />
    </Box>
  ));
});

type Props = {
  title: string;
  iconName: string;
  iconSize?: number;
  onPress: () => void;
  testID: string;
};

export function PromotionalBanner({ title, iconName, iconSize = 24, onPress, testID }: Props) {
  return (
    <Card
      variant="withBackground"
      borderRadiusStyle="large"
      onPress={onPress}
      style={{ minHeight: 68, justifyContent: 'center' }}
      {...getStaticTestIdProps(testID)}
    >
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Box flexDirection="row" alignItems="center" maxWidth="60%">
          <Icon name={iconName} size={iconSize} fill="green" />
          <TypographyBox variant="Cta1" ml={16} style={{ flexShrink: 1 }}>
            {title}
          </TypographyBox>
        </Box>
        <Icon name="chevronRight" size={20} />
      </Box>
    </Card>
  );
}
