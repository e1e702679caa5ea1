import { useAnalyticsV2 } from '@tolvar/app';
import { Box, IconButton, useActionSheet } from '@tolvar/common-kit';
import { Chip } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';
import { useAppSelector } from '../../store/hooks';
import { selectSelectedWatchlist } from '../data/selectors';

const WATCHLIST_HEADER_ID = {
  DROP_DOWN: 'watchlist-header-drop-down',
  MENU: 'watchlist-header-menu',
} as const;

const { menu } = LOCALES.screens.home.pinnedTabsArea.watchlists;

type WatchlistHeaderProps = {
  hasWatchlists: boolean;
  onCreateWatchlist: () => void;
  onEditWatchlist: () => void;
  onAddSecurity: () => void;
  onOpenWatchlistDrawer: () => void;
  testID: string;
};

function useWatchlistHeader({
  hasWatchlists,
  onCreateWatchlist,
  onEditWatchlist,
  onAddSecurity,
}: WatchlistHeaderProps) {
  const { onLogEvent } = useAnalyticsV2();
  const { showActionSheet } = useActionSheet();
  const selectedWatchlist = useAppSelector(selectSelectedWatchlist);

  const create = {
    label: menu.create,
    act: onCreateWatchlist,
    button: 'createWatchlist',
    field: 'create_watchlist',
  };
  const cancel = {
    label: LOCALES.common.cancel,
    act: () => undefined,
    button: 'hideWatchlistKebabMenu',
    field: 'cancel_watchlist',
  };
  const items = hasWatchlists
    ? [
        { label: menu.addSymbol, act: onAddSecurity, button: 'addSymbol', field: 'add_symbol' },
        { label: menu.edit, act: onEditWatchlist, button: 'editWatchlist', field: 'edit' },
        create,
        cancel,
      ]
    : [create, cancel];

  function onMenuPress() {
    onLogEvent('tolvarmobile_interaction', {
      action: 'click',
      category: 'home',
      field_name: 'watchlist_menu',
    });
    const sheet = {
      options: items.map(({ label }) => t(label)),
      cancelIndex: items.indexOf(cancel),
    };
    void showActionSheet(sheet, (index) => {
      const item = items[index];
      if (!item) return;
      item.act();
      onLogEvent('button_click', { button_name: item.button });
      onLogEvent('tolvarmobile_interaction', {
        action: 'select',
        category: 'home',
        field_name: `watchlist_menu_${item.field}`,
      });
    });
  }
  return { selectedWatchlist, onMenuPress };
}

/** Which watchlist is shown, and what can be done with it. */
export function WatchlistHeader(props: WatchlistHeaderProps) {
  const { hasWatchlists, onOpenWatchlistDrawer, testID } = props;
  const { selectedWatchlist, onMenuPress } = useWatchlistHeader(props);
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" pl={16} pr={8}>
      <Box style={{ flexShrink: 1 }}>
        {hasWatchlists && selectedWatchlist && (
          <Chip
            variant="Actionable"
            styleType="Regular"
            text={selectedWatchlist.name}
            iconProps={{ name: 'dropArrowDown', iconPosition: 'right' }}
            onPress={onOpenWatchlistDrawer}
            testID={`${testID}-${WATCHLIST_HEADER_ID.DROP_DOWN}`}
          />
        )}
      </Box>
      <IconButton
        iconName="moreVertical"
        onPress={onMenuPress}
        testID={`${testID}-${WATCHLIST_HEADER_ID.MENU}`}
      />
    </Box>
  );
}
