import { Box, HighlightText, IconButton, TypographyBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { Bubble } from '../../components/bubbles/Bubble';
import { LOCALES, t } from '../../locales/keys';
import { LOAD_ALL_DOCUMENTS } from '../files/useDocumentsHandler';
import { ArchiveButton } from '../widgets/ArchiveButton';
import { TaxSlipsFilter } from '../widgets/YearSelectionDrawer';
import { TAX_SLIPS_ID } from './testIds';
import type { TaxSlipsModel } from './useTaxSlips';

const texts = LOCALES.screens.documents.taxSlips;

export const TaxSlipsHeader = (screen: TaxSlipsModel) => (
  <>
    {screen.showTaxSlipsBanner && <NotReadyBanner {...screen} />}
    <Box flexDirection="row" justifyContent="space-between" alignItems="center" px={24} py={16}>
      <Box>
        {!screen.isLoading && (
          <TaxSlipsFilter
            options={screen.yearDrawerOptions}
            selectedYear={screen.selectedYear}
            setSelectedYear={screen.onSetSelectedYear}
            isDisabled={screen.isDisabled}
          />
        )}
      </Box>
      {screen.showDownloadAllButton && (
        <ArchiveButton
          variant="TextSecondary"
          title={t(texts.list.downloadAll, { documents: screen.allDocumentsNumber })}
          taskId={LOAD_ALL_DOCUMENTS}
          handler={screen.handler}
          onPress={() => void screen.onDownloadAllAccountsZip()}
          testID={TAX_SLIPS_ID.SECTION_ITEM_DOWNLOAD_ALL}
        />
      )}
    </Box>
  </>
);

const NotReadyBanner = ({ lastYear, onCloseBanner }: TaxSlipsModel) => (
  <Bubble
    flexDirection="row"
    alignItems="flex-start"
    mt={8}
    mb={0}
    testID={TAX_SLIPS_ID.BANNER_CONTAINER}
  >
    <Icon name="alertOutline" size={24} testID={TAX_SLIPS_ID.BANNER_ICON} />
    <Box flex={1} mx={12}>
      <TypographyBox variant="Cta2" testID={TAX_SLIPS_ID.BANNER_TITLE}>
        {t(texts.banner.title, { currentYear: lastYear })}
      </TypographyBox>
      <TypographyBox variant="BodyS" mt={4} testID={TAX_SLIPS_ID.BANNER_MESSAGE}>
        {t(texts.banner.message)}
      </TypographyBox>
    </Box>
    <IconButton
      iconName="clear"
      onPress={onCloseBanner}
      mt={-8}
      mr={-8}
      testID={TAX_SLIPS_ID.BANNER_CLOSE}
    />
  </Bubble>
);

export function TaxSlipsFooter({ showTaxSlipsBanner, onLearnMore }: TaxSlipsModel) {
  const { accounts, emailNotification, about } = texts.list.footer;
  const link = t(about.link);
  return (
    <Box px={24} pb={16}>
      <TypographyBox variant="BodyS" testID={TAX_SLIPS_ID.FOOTER_ACCOUNT}>
        {t(accounts)}
      </TypographyBox>
      {!showTaxSlipsBanner && (
        <TypographyBox variant="BodyS" mt={8} testID={TAX_SLIPS_ID.FOOTER_NOTIFICATION}>
          {t(emailNotification)}
        </TypographyBox>
      )}
      <HighlightText
        variant="BodyS"
        mt={8}
        highlightConfig={{ text: link, props: { onPress: onLearnMore } }}
        testID={TAX_SLIPS_ID.FOOTER_AVAILABLE}
      >
        {t(about.text, { link })}
      </HighlightText>
    </Box>
  );
}
