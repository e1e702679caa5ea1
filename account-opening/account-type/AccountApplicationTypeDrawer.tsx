import { BottomSheetVisibility, Box, TypographyBox } from '@tolvar/common-kit';
import { translateList } from '@tolvar/common-kit/translation';
import { Button } from '@tolvar/design-system';
import { type Ref, useImperativeHandle } from 'react';
import { LOCALES, t } from '../locales/keys';
import type { ApplicationType } from '../model';
import { CheckedList } from './CheckedList';
import { ExtraInfo } from './ExtraInfo';
import {
  type DrawerOptions,
  useAccountApplicationTypeDrawer,
} from './useAccountApplicationTypeDrawer';

export const ACCOUNT_DETAIL_TYPE_DRAWER_ID = {
  TITLE: 'oaa-account-detail-type-drawer-title',
  DESCRIPTION: 'oaa-account-detail-type-drawer-description',
  NOTE: 'oaa-account-detail-type-drawer-note',
  CTA: 'oaa-account-detail-type-drawer-cta',
} as const;

export type AccountApplicationTypeDrawerHandle = {
  open: (type: ApplicationType) => void;
  close: () => void;
};

type Props = DrawerOptions & { ref?: Ref<AccountApplicationTypeDrawerHandle> };

/** Describes one kind of account, and begins the application for it. */
export function AccountApplicationTypeDrawer({ ref, goNext }: Props) {
  const drawer = useAccountApplicationTypeDrawer({ goNext });
  const { drawerApplicationType, texts, isTinyScreen, onOpen, onClose } = drawer;
  useImperativeHandle(ref, () => ({ open: onOpen, close: onClose }));
  if (!drawerApplicationType || !texts) return null;

  const button = (
    <Box pt={24} pb={drawer.bottomInset} bg={drawer.colors.background}>
      <Button
        title={t(texts.cta)}
        isLoading={drawer.isLoading}
        loadingLabel={t(LOCALES.common.saving)}
        onPress={() => void drawer.onOpenPress()}
        testID={ACCOUNT_DETAIL_TYPE_DRAWER_ID.CTA}
      />
    </Box>
  );
  return (
    <BottomSheetVisibility
      isVisible={drawer.isVisible}
      onClosed={drawer.onClosed}
      maxContentSize={drawer.maxContentSize}
      headerTitle={drawer.drawerHeader}
      headerTitleVariant="BodyM"
      FooterComponent={isTinyScreen ? undefined : <Box px={24}>{button}</Box>}
    >
      <Box px={24}>
        <TypographyBox
          variant="DisplayXS"
          accessibilityRole="header"
          testID={ACCOUNT_DETAIL_TYPE_DRAWER_ID.TITLE}
        >
          {t(texts.title)}
        </TypographyBox>
        <CheckedList
          texts={translateList(texts.description)}
          testID={ACCOUNT_DETAIL_TYPE_DRAWER_ID.DESCRIPTION}
        />
        <TypographyBox variant="BodyM" mt={16} testID={ACCOUNT_DETAIL_TYPE_DRAWER_ID.NOTE}>
          {t(texts.note)}
        </TypographyBox>
        <ExtraInfo type={drawerApplicationType} />
        {isTinyScreen && button}
      </Box>
    </BottomSheetVisibility>
  );
}
