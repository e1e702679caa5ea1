import { Box, getTestId, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Chip, Icon, POP_UP } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';
import { watchlistSymbolsOrder } from '../data/records';

const texts = LOCALES.screens.watchlist.sort;
const { az, za } = watchlistSymbolsOrder;
const labelOf = (order: string) =>
  order === az ? texts.az : order === za ? texts.za : texts.custom;

type WatchListSortProps = {
  sortedBy: string;
  onSelectSortedBy: (value: string) => void;
  parentId: string;
};

export function WatchListSort({ sortedBy, onSelectSortedBy, parentId }: WatchListSortProps) {
  const { primary } = useAppTheme().colors;
  const ids = { parentId, baseId: 'period-picker' };
  return (
    <Chip
      variant="DropDown"
      styleType="Text"
      dropMenuPresentationMode={POP_UP}
      value={sortedBy}
      withCustomOptions
      customOptions={Object.values(watchlistSymbolsOrder).map((value) => ({ value }))}
      renderValue={() => (
        <TypographyBox variant="BodyS" testID={getTestId({ ...ids, id: 'menu-trigger' })}>
          {`${t(texts.name)}: ${t(labelOf(sortedBy))}`}
        </TypographyBox>
      )}
      renderOption={({ value }, close, index) => (
        <TouchableBox
          key={value}
          flexDirection="row"
          alignItems="center"
          px={16}
          py={12}
          onPress={() => {
            onSelectSortedBy(value);
            void close();
          }}
          role="radio"
          aria-checked={value === sortedBy}
          testID={getTestId({ ...ids, index })}
        >
          <TypographyBox flex={1} mr={12}>
            {t(labelOf(value))}
          </TypographyBox>
          <Box style={{ opacity: value === sortedBy ? 1 : 0 }}>
            <Icon name="check" size={24} fill={primary} />
          </Box>
        </TouchableBox>
      )}
      testID={getTestId(ids)}
    />
  );
}
