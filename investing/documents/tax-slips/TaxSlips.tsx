import { Box, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { BubbleSectionList } from '../../components/bubbles/BubbleSectionList';
import { LOCALES, t } from '../../locales/keys';
import { DocumentsGaTrackingScreenName } from '../../model/screenNames';
import type { TaxSlipDTO } from '../data/replies';
import { formatDocumentSectionTitle } from '../data/titles';
import { ArchiveButton } from '../widgets/ArchiveButton';
import { DocumentsErrorGate } from '../widgets/DocumentsErrorGate';
import { DocumentsScreen } from '../widgets/DocumentsScreen';
import { DownloadButton } from '../widgets/DownloadButton';
import { LoadingDrawer } from '../widgets/LoadingDrawer';
import { NoDocumentsBubble } from '../widgets/NoDocuments';
import type { TaxSlipSection } from './sections';
import { TaxSlipsFooter, TaxSlipsHeader } from './TaxSlipsEnds';
import { TAX_SLIPS_ID } from './testIds';
import { type TaxSlipsModel, useTaxSlips } from './useTaxSlips';

const texts = LOCALES.screens.documents.taxSlips;

const taxSlipHeight = 56;

/** The client's tax slips of one year, by account. */
export function TaxSlips() {
  const screen = useTaxSlips();
  const { selectedYear, handler } = screen;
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
          ListHeaderComponent={<TaxSlipsHeader {...screen} />}
          ListEmptyComponent={
            <NoDocumentsBubble
              isLoading={screen.isLoading || !screen.isInitialized}
              message={t(texts.list.emptyYear, { year: selectedYear.year })}
            />
          }
          ListFooterComponent={screen.isLoading ? undefined : <TaxSlipsFooter {...screen} />}
          renderSectionHeader={({ section }) => (
            <AccountHeader section={section as TaxSlipSection} {...screen} />
          )}
          renderItem={({ item, section }) => (
            <TaxSlip slip={item} section={section as TaxSlipSection} {...screen} />
          )}
        />
      </DocumentsErrorGate>
      <LoadingDrawer ref={screen.loadingDrawerRef} onDrawerClosed={handler.onCancelActiveTask} />
    </DocumentsScreen>
  );
}

type InSection = TaxSlipsModel & { section: TaxSlipSection };

const AccountHeader = ({ section, handler, onDownloadAccountZip }: InSection) => (
  <Box
    flexDirection="row"
    justifyContent="space-between"
    alignItems="center"
    py={8}
    testID={`${TAX_SLIPS_ID.SECTION_HEADER_CONTAINER}-${section.accountNumber}`}
  >
    <TypographyBox variant="Cta1" role="heading" numberOfLines={1} style={{ flexShrink: 1 }}>
      {formatDocumentSectionTitle(section)}
    </TypographyBox>
    {section.data.length > 1 && (
      <ArchiveButton
        variant="TextPrimary"
        title={t(texts.list.download, { documents: section.data.length })}
        taskId={section.accountNumber ?? ''}
        handler={handler}
        onPress={() => void onDownloadAccountZip(section)}
        testID={`${TAX_SLIPS_ID.SECTION_ITEM_DOWNLOAD}-${section.accountNumber}`}
      />
    )}
  </Box>
);

function TaxSlip({
  slip: { id, title },
  section,
  handler,
  onPreviewFile,
  onDownloadFile,
}: InSection & { slip: TaxSlipDTO }) {
  const { grey } = useAppTheme().colors;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      testID={`${TAX_SLIPS_ID.SECTION_ITEM_CONTAINER}-${id}`}
    >
      <Icon name="document" size={20} fill={grey.lvl6} />
      <TouchableBox
        flex={1}
        mx={12}
        height={44}
        justifyContent="center"
        onPress={() => void onPreviewFile(title, id, section)}
        testID={`${TAX_SLIPS_ID.SECTION_ITEM_PREVIEW}-${id}`}
      >
        <TypographyBox numberOfLines={1} testID={`${TAX_SLIPS_ID.SECTION_ITEM_TEXT}-${id}`}>
          {title}
        </TypographyBox>
      </TouchableBox>
      <DownloadButton
        title={title}
        isDownloading={handler.isLoadingDocuments && handler.activeLoadingTaskId === id}
        onPress={() => void onDownloadFile(title, id, section)}
        testID={`${TAX_SLIPS_ID.SECTION_ITEM_DOWNLOAD}-${id}`}
      />
    </Box>
  );
}
