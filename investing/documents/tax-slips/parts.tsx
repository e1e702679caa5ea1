import { Box, IconButton, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { Bubble } from '../../components/bubbles/Bubble';
import { LOCALES, t } from '../../locales/keys';
import type { TaxSlipDTO } from '../data/replies';
import { formatDocumentSectionTitle } from '../data/titles';
import { ArchiveButton } from '../widgets/ArchiveButton';
import { DownloadButton } from '../widgets/DownloadButton';
import type { TaxSlipSection } from './sections';
import { TAX_SLIPS_ID } from './testIds';
import type { TaxSlipsModel } from './useTaxSlips';

const texts = LOCALES.screens.documents.taxSlips;

export const NotReadyBanner = ({ year, onClose }: { year: number; onClose: () => void }) => (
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
        {t(texts.banner.title, { currentYear: year })}
      </TypographyBox>
      <TypographyBox variant="BodyS" mt={4} testID={TAX_SLIPS_ID.BANNER_MESSAGE}>
        {t(texts.banner.message)}
      </TypographyBox>
    </Box>
    <IconButton
      iconName="clear"
      onPress={onClose}
      mt={-8}
      mr={-8}
      testID={TAX_SLIPS_ID.BANNER_CLOSE}
    />
  </Bubble>
);

type AccountHeaderProps = {
  account: TaxSlipSection;
  handler: TaxSlipsModel['handler'];
  onDownload: () => void;
};

export const AccountHeader = ({ account, handler, onDownload }: AccountHeaderProps) => (
  <Box
    flexDirection="row"
    justifyContent="space-between"
    alignItems="center"
    py={8}
    testID={`${TAX_SLIPS_ID.SECTION_HEADER_CONTAINER}-${account.accountNumber}`}
  >
    <TypographyBox variant="Cta1" role="heading" numberOfLines={1} style={{ flexShrink: 1 }}>
      {formatDocumentSectionTitle(account)}
    </TypographyBox>
    {account.data.length > 1 && (
      <ArchiveButton
        variant="TextPrimary"
        title={t(texts.list.download, { documents: account.data.length })}
        taskId={account.accountNumber ?? ''}
        handler={handler}
        onPress={onDownload}
        testID={`${TAX_SLIPS_ID.SECTION_ITEM_DOWNLOAD}-${account.accountNumber}`}
      />
    )}
  </Box>
);

type TaxSlipProps = {
  slip: TaxSlipDTO;
  isDownloading: boolean;
  onPreview: () => void;
  onDownload: () => void;
};

export function TaxSlip({ slip, isDownloading, onPreview, onDownload }: TaxSlipProps) {
  const { grey } = useAppTheme().colors;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      testID={`${TAX_SLIPS_ID.SECTION_ITEM_CONTAINER}-${slip.id}`}
    >
      <Icon name="document" size={20} fill={grey.lvl6} />
      <TouchableBox
        flex={1}
        mx={12}
        height={44}
        justifyContent="center"
        onPress={onPreview}
        testID={`${TAX_SLIPS_ID.SECTION_ITEM_PREVIEW}-${slip.id}`}
      >
        <TypographyBox numberOfLines={1} testID={`${TAX_SLIPS_ID.SECTION_ITEM_TEXT}-${slip.id}`}>
          {slip.title}
        </TypographyBox>
      </TouchableBox>
      <DownloadButton
        title={slip.title}
        isDownloading={isDownloading}
        onPress={onDownload}
        testID={`${TAX_SLIPS_ID.SECTION_ITEM_DOWNLOAD}-${slip.id}`}
      />
    </Box>
  );
}
