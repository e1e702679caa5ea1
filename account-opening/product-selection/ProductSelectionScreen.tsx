import {
  Box,
  CardBaseBox,
  getTestId,
  HighlightText,
  PreventNavigationBackAction,
  SafeArea,
  ScrollView,
  ShadowBox,
  TouchableBox,
  TypographyBox,
} from '@tolvar/common-kit';
import { Illustration } from '@tolvar/common-kit/illustrations';
import { Icon } from '@tolvar/design-system';
import { OaaContactCenter } from '../contact-centre';
import { OaaHeader } from '../header';
import { t } from '../locales/keys';
import { baseLocale, PRODUCT_SELECTION_SCREEN_ID as ID } from './constants';
import { ProductSelectionDrawer } from './ProductSelectionDrawer';
import { useProductSelectionScreen } from './useProductSelectionScreen';

/** Where a new application begins. */
export function ProductSelectionScreen() {
  const screen = useProductSelectionScreen();
  const { colors, hasBackButton } = screen;
  return (
    <PreventNavigationBackAction disabled={hasBackButton}>
      <SafeArea bg={colors.background} filterEdges={['bottom']}>
        <OaaHeader
          header=""
          parentTestId={ID.HEADER}
          showProgress={false}
          hasBackButton={hasBackButton}
          headerLeftControl={<Icon name="logoBv" size={28} />}
        />
        <ShadowBox scrollY={screen.scrollY} endOffset={screen.endOffset}>
          <ScrollView
            onScroll={screen.onContentScroll}
            onLayout={screen.onLayoutInner}
            onContentSizeChange={screen.onContentSizeChange}
            contentContainerStyle={{ paddingHorizontal: 24, paddingVertical: 16 }}
            staticTestId={ID.SCROLL_VIEW}
          >
            <TypographyBox
              variant="DisplayS"
              textAlign="center"
              mb={8}
              accessibilityRole="header"
              testID={ID.TITLE}
            >
              {t(baseLocale.title)}
            </TypographyBox>
            {screen.options.map((option, index) => (
              <ProductCard
                key={option.value}
                {...option}
                index={index}
                onPress={screen.onProductTypePress(option.value)}
              />
            ))}
          </ScrollView>
        </ShadowBox>
        <Box px={24} pt={16} pb={screen.bottomInset}>
          <TypographyBox variant="BodyS" textAlign="center" testID={ID.NOT_SURE_WHICH_TO_CHOOSE}>
            {t(baseLocale.notSureWhichChoose)}
          </TypographyBox>
          <Box flexDirection="row" justifyContent="space-evenly" mt={16}>
            {screen.supportOptions.map(({ title, icon, onPress }, index) => (
              <TouchableBox
                key={icon}
                accessibilityRole="button"
                alignItems="center"
                minWidth={80}
                onPress={onPress}
                testID={getTestId({ baseId: ID.SUPPORT_OPTION_CONTAINER, index })}
              >
                <Box
                  width={48}
                  height={48}
                  borderRadius={24}
                  alignItems="center"
                  justifyContent="center"
                  bg={colors.grey.lvl3}
                >
                  <Icon name={icon} size={24} />
                </Box>
                <TypographyBox
                  variant="BodyS"
                  mt={8}
                  testID={getTestId({ baseId: ID.SUPPORT_OPTION, index })}
                >
                  {title}
                </TypographyBox>
              </TouchableBox>
            ))}
          </Box>
        </Box>
        <OaaContactCenter ref={screen.contactCenterRef} />
        <ProductSelectionDrawer ref={screen.productSelectionDrawerRef} />
      </SafeArea>
    </PreventNavigationBackAction>
  );
}

type ProductCardProps = ReturnType<typeof useProductSelectionScreen>['options'][number] & {
  index: number;
  onPress: () => void;
};

const ProductCard = ({
  title,
  subTitle,
  highLightedSubTitle,
  icon,
  index,
  onPress,
}: ProductCardProps) => (
  <CardBaseBox
    onPress={onPress}
    style={{ marginTop: 16 }}
    cardStyle={{ padding: 24 }}
    testID={getTestId({ baseId: ID.OPTION_ITEM, index })}
  >
    <Box alignItems="center">
      <Illustration name={icon} size={50} />
      <TypographyBox
        variant="Overline"
        mt={12}
        textAlign="center"
        testID={getTestId({ baseId: ID.TITLE, index })}
      >
        {title}
      </TypographyBox>
      <HighlightText
        variant="BodyM"
        mt={4}
        textAlign="center"
        highlightConfig={{ text: highLightedSubTitle }}
        testID={getTestId({ baseId: ID.SUBTITLE, index })}
      >
        {subTitle}
      </HighlightText>
    </Box>
  </CardBaseBox>
);
