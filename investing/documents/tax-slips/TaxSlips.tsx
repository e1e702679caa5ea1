import { Box, HighlightText, TypographyBox } from '@tolvar/common-kit';
import { BubbleSectionList } from '../../components/bubbles/BubbleSectionList';
import { LOCALES, t } from '../../locales/keys';
import { DocumentsGaTrackingScreenName } from '../../model/screenNames';
import type { TaxSlipDTO } from '../data/replies';
import { LOAD_ALL_DOCUMENTS } from '../files/useDocumentsHandler';
import { ArchiveButton } from '../widgets/ArchiveButton';
import { DocumentsErrorGate } from '../widgets/DocumentsErrorGate';
import { DocumentsScreen } from '../widgets/DocumentsScreen';
import { LoadingDrawer } from '../widgets/LoadingDrawer';
import { NoDocumentsBubble } from '../widgets/NoDocuments';
import { TaxSlipsFilter } from '../widgets/YearSelectionDrawer';
import { AccountHeader, NotReadyBanner, TaxSlip } from './parts';
import type { TaxSlipSection } from './sections';
import { TAX_SLIPS_ID } from './testIds';
import { useTaxSlips } from './useTaxSlips';

const texts = LOCALES.screens.documents.taxSlips;

const taxSlipHeight = 56;

/** The client's tax slips of one year, by account. */
export function TaxSlips() {
  const screen = useTaxSlips();
  const { selectedYear, isLoading, showTaxSlipsBanner, handler } = screen;

  const header = (
    <>
      {showTaxSlipsBanner && (
        <NotReadyBanner year={screen.lastYear} onClose={screen.onCloseBanner} />
      )}
      <Box flexDirection="row" justifyContent="space-between" alignItems="center" px={24} py={16}>
        <Box>
          {!isLoading && (
            <TaxSlipsFilter
              options={screen.yearDrawerOptions}
              selectedYear={selectedYear}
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
            handler={handler}
            onPress={() => void screen.onDownloadAllAccountsZip()}
            testID={TAX_SLIPS_ID.SECTION_ITEM_DOWNLOAD_ALL}
          />
        )}
      </Box>
    </>
  );
  return (
    <DocumentsScreen
      title={t(texts.title)}
      backEvent="taxslips_back"
      screenName={DocumentsGaTrackingScreenName.TaxSlips}
      testID={TAX_SLIPS_ID.HEADER}
    >
      <DocumentsErrorGate error={screen.showError} fetch={screen.onRefreshTaxSlips}>
        <BubbleSectionList<TaxSlipDTO, TaxSlipSection>
          sections={screen.filteredTaxSlipsSections}
          keyExtractor={({ id }) => id}
          itemHeight={taxSlipHeight}
          safeBottom
          ListHeaderComponent={header}
          ListEmptyComponent={
            <NoDocumentsBubble
              isLoading={isLoading}
              message={t(texts.list.emptyYear, { year: selectedYear.year })}
            />
          }
          ListFooterComponent={
            isLoading ? undefined : (
              <ListFooter hasBanner={showTaxSlipsBanner} onLearnMore={screen.onLearnMore} />
            )
          }
          renderSectionHeader={({ section }) => (
            <AccountHeader
              account={section}
              handler={handler}
              onDownload={() => void screen.onDownloadAccountZip(section)}
            />
          )}
          renderItem={({ item: slip, section }) => (
            <TaxSlip
              slip={slip}
              isDownloading={handler.isLoadingDocuments && handler.activeLoadingTaskId === slip.id}
              onPreview={() => void screen.onPreviewFile(slip.title, slip.id, section)}
              onDownload={() => void screen.onDownloadFile(slip.title, slip.id, section)}
            />
          )}
        />
      </DocumentsErrorGate>
      <LoadingDrawer ref={screen.loadingDrawerRef} onDrawerClosed={handler.onCancelActiveTask} />
    </DocumentsScreen>
  );
}

function ListFooter({ hasBanner, onLearnMore }: { hasBanner: boolean; onLearnMore: () => void }) {
  const { accounts, emailNotification, about } = texts.list.footer;
  const link = t(about.link);
  return (
    <Box px={24} pb={16}>
      <TypographyBox variant="BodyS" testID={TAX_SLIPS_ID.FOOTER_ACCOUNT}>
        {t(accounts)}
      </TypographyBox>
      {!hasBanner && (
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
