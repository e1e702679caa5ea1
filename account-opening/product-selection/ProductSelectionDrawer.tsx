import {
  BottomSheetVisibility,
  Box,
  HighlightText,
  TypographyBox,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Illustration } from '@tolvar/common-kit/illustrations';
import { translateList } from '@tolvar/common-kit/translation';
import { Button } from '@tolvar/design-system';
import { type Ref, useImperativeHandle } from 'react';
import { CheckedList } from '../account-type/CheckedList';
import { t } from '../locales/keys';
import type { AccountProductType } from '../model';
import { baseLocale, PRODUCT_LOGO, PRODUCT_SELECTION_DRAWER_ID } from './constants';
import { useProductSelectionDrawer } from './useProductSelectionDrawer';

export type ProductSelectionDrawerHandle = {
  open: (product: AccountProductType) => void;
  close: () => void;
};

/** Describes one product, and starts an application for it. */
export function ProductSelectionDrawer({ ref }: { ref?: Ref<ProductSelectionDrawerHandle> }) {
  const drawer = useProductSelectionDrawer();
  const { drawerProductType, onOpen, onClose } = drawer;
  const { bottom: bottomInset } = useSafeBoxInsets(24);
  useImperativeHandle(ref, () => ({ open: onOpen, close: onClose }));
  if (!drawerProductType) return null;

  const texts = baseLocale.options[drawerProductType];
  return (
    <BottomSheetVisibility
      isVisible={drawer.isVisible}
      onClosed={drawer.onClosed}
      FooterComponent={
        <Box px={24} pt={16} pb={bottomInset} bg={drawer.colors.background}>
          <Button
            title={t(texts.cta)}
            isLoading={drawer.isLoadingAccountApplications}
            onPress={() => void drawer.onProductPress()}
            testID={PRODUCT_SELECTION_DRAWER_ID.CTA}
          />
        </Box>
      }
    >
      <Box px={24} testID={PRODUCT_SELECTION_DRAWER_ID.SCROLL_VIEW}>
        <Box height={52} alignItems="center">
          <Illustration name={PRODUCT_LOGO[drawerProductType]} size={52} />
        </Box>
        <TypographyBox
          variant="Overline"
          mt={16}
          textAlign="center"
          accessibilityRole="header"
          testID={PRODUCT_SELECTION_DRAWER_ID.TITLE}
        >
          {t(texts.title)}
        </TypographyBox>
        <HighlightText
          variant="DisplayXS"
          mt={8}
          textAlign="center"
          highlightConfig={{ text: t(texts.highLightedSubTitle) }}
          testID={PRODUCT_SELECTION_DRAWER_ID.SUBTITLE}
        >
          {t(texts.subTitle)}
        </HighlightText>
        <Box mt={12}>
          <CheckedList
            texts={translateList(texts.description)}
            testID={PRODUCT_SELECTION_DRAWER_ID.DESCRIPTION}
          />
        </Box>
        <Box mt={16} mb={8} alignItems="center">
          <Button
            variant="TextPrimary"
            widthSize="padding"
            iconName="launch"
            iconPosition="right"
            accessibilityRole="link"
            title={t(texts.learnAbout)}
            onPress={drawer.onOpenFeesDetails}
            testID={PRODUCT_SELECTION_DRAWER_ID.LEARN_ABOUT}
          />
        </Box>
      </Box>
    </BottomSheetVisibility>
  );
}
