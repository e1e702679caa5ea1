import { Box, getTestId, ModalHeader, TouchableBox, TypographyBox } from '@tolvar/common-kit';
import { Button, Chip, Icon, Input, Link } from '@tolvar/design-system';
import { dismissKeyboard } from '@tolvar/platform/keyboard';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { DraggableList } from '../../components/lists/DraggableList';
import { LOCALES, t } from '../../locales/keys';
import { NoSymbols } from './NoSymbols';
import { SymbolListItem, SymbolRemove } from './rows';
import { type ManualWizardProps, useManualWizard } from './useManualWizard';
import type { Billet } from './useWatchlistWizard';
import { WatchListSort } from './WatchListSort';

const baseId = 'manual-wizard';
const LONGEST_NAME = 20;
const texts = LOCALES.screens.watchlist;
const { common } = LOCALES;

/** Named by the page's styles: in a browser a swipe's own would stop the list under the finger. */
const letsListScroll = { dataSet: { swipeable: 'row' } };

const idOf = (id: string) => getTestId({ baseId, id });

const contentOf = ({ name, defaultSorting, securities }: Billet) =>
  JSON.stringify([
    name,
    defaultSorting,
    securities.map((one) => [one.symbol, one.securityUuid, one.description, one.sortOrder]),
  ]);

export function ManualWizard(props: ManualWizardProps) {
  const { billet } = props;
  const wizard = useManualWizard(props);
  return (
    <Box flex={1}>
      {wizard.isNewWatchList ? (
        <CreateHeader {...wizard} />
      ) : (
        <EditHeader {...wizard} billet={billet} />
      )}
      <Box px={24}>
        <TypographyBox variant="BodyS" mb={4} testID={idOf('input-label')}>
          {t(texts.wizzard.manual.inputName)}
        </TypographyBox>
        <Input
          accessibilityLabel={t(texts.wizzard.manual.inputName)}
          value={billet.name}
          onChangeText={wizard.onChangeName}
          maxLength={LONGEST_NAME}
          error={wizard.nameError}
          testID={idOf('name')}
        />
      </Box>
      <Box
        flexDirection="row"
        flexWrap="wrap"
        rowGap={8}
        alignItems="center"
        justifyContent="space-between"
        px={24}
        py={12}
      >
        <Chip
          variant="Actionable"
          styleType="Outlined"
          text={t(texts.addSymbol)}
          iconProps={{ name: 'add', iconPosition: 'left' }}
          onPress={wizard.onAddSymbol}
          testID={idOf('add-symbol')}
        />
        <WatchListSort
          sortedBy={billet.defaultSorting}
          onSelectSortedBy={wizard.setSortedBy}
          parentId={idOf('sort-symbol')}
        />
      </Box>
      <Box flex={1}>
        {billet.securities.length ? (
          <DraggableList
            listData={billet.securities}
            keyExtractor={({ securityUuid }) => securityUuid}
            onDragEnd={wizard.onDragEnd}
            parentId={baseId}
            renderItem={({ item, getIndex, drag, isActive }) => {
              const { securityUuid, symbol, description } = item;
              const parentId = getTestId({ baseId, index: getIndex() });
              return (
                <Box mx={24} mb={8}>
                  <ReanimatedSwipeable
                    {...letsListScroll}
                    ref={(row) => wizard.onSetRef(row, securityUuid)}
                    overshootRight={false}
                    onSwipeableWillOpen={() => wizard.onClosePreviousRow(securityUuid)}
                    renderRightActions={() => (
                      <SymbolRemove
                        onPress={() => wizard.onSymbolRemove(securityUuid)}
                        parentId={parentId}
                      />
                    )}
                  >
                    <SymbolListItem
                      symbol={symbol}
                      description={description}
                      drag={drag}
                      isActive={isActive}
                      openLeft={() => wizard.onOpenRow(securityUuid)}
                      parentId={parentId}
                    />
                  </ReanimatedSwipeable>
                </Box>
              );
            }}
          />
        ) : (
          <NoSymbols />
        )}
      </Box>
      {wizard.isNewWatchList && (
        <Box px={24} pt={8} style={{ paddingBottom: wizard.bottomInset }}>
          <Button
            title={t(common.done)}
            isDisabled={wizard.hasErrors}
            onPress={wizard.onSave}
            testID={idOf('done')}
          />
        </Box>
      )}
    </Box>
  );
}

type Wizard = ReturnType<typeof useManualWizard>;

function CreateHeader({ closeModal }: Wizard) {
  function close() {
    dismissKeyboard();
    closeModal();
  }
  return (
    <>
      <ModalHeader title={t(texts.wizzard.titleCreate)} onClose={close} testID={baseId} />
      <TypographyBox variant="BodyS" px={24} mb={16} testID={idOf('description-create')}>
        {t(texts.wizzard.manual.hint)}
      </TypographyBox>
    </>
  );
}

function EditHeader({ billet, ...wizard }: Wizard & { billet: Billet }) {
  const { colors, openDialog, closeDialog, closeModal } = wizard;
  const logPress = (name: string) => wizard.onLogEvent('button_click', { button_name: name });
  /** Of a dialog's button. */
  const leave = (name: string, next?: () => void) => () => {
    logPress(name);
    closeDialog();
    next?.();
  };

  function confirmDelete() {
    logPress('delete');
    const { title, bodyStart, bodyEnd } = texts.wizzard.confirmDelete;
    const { id } = billet;
    openDialog({
      title: t(title),
      children: (
        <TypographyBox testID={idOf('confirm-delete-title')}>
          {t(bodyStart)}
          <TypographyBox fontWeight="bold" testID={idOf('confirm-delete-name')}>
            {billet.name}
          </TypographyBox>
          {t(bodyEnd)}
        </TypographyBox>
      ),
      parentId: idOf('delete'),
      buttons: [
        { label: t(common.back), variant: 'TextSecondary', onPress: leave('cancelDelete') },
        {
          label: t(common.delete),
          variant: 'TextDanger',
          onPress: id ? leave('confirmDelete', () => wizard.onDelete(id)) : undefined,
        },
      ],
    });
  }

  function cancel() {
    dismissKeyboard();
    if (contentOf(billet) === contentOf(wizard.initial)) {
      logPress('cancelEdit');
      closeModal();
      return;
    }
    logPress('openDialog');
    const { title, body } = texts.wizzard.confirmDismiss;
    openDialog({
      title: t(title),
      body: t(body),
      parentId: idOf('dismiss'),
      buttons: [
        { label: t(common.goBack), variant: 'TextSecondary', onPress: leave('goBack') },
        {
          label: t(common.cancelChanges),
          variant: 'TextDanger',
          onPress: leave('cancelChanges', closeModal),
        },
      ],
    });
  }

  return (
    <Box px={24}>
      <Box flexDirection="row" justifyContent="space-between" py={16}>
        <Link onPress={cancel} testID={idOf('cancel')}>
          {t(common.cancel)}
        </Link>
        <Link
          onPress={wizard.onSave}
          isDisabled={wizard.hasErrors}
          textTypeStyle="SemiBold"
          testID={idOf('save')}
        >
          {t(common.save)}
        </Link>
      </Box>
      <Box flexDirection="row" alignItems="center" mb={16}>
        <TypographyBox
          variant="DisplayS"
          role="heading"
          flex={1}
          numberOfLines={1}
          testID={idOf('title-edit')}
        >
          {t(texts.wizzard.titleEdit)}
        </TypographyBox>
        <TouchableBox
          flexDirection="row"
          alignItems="center"
          py={10}
          onPress={confirmDelete}
          testID={idOf('delete')}
        >
          <Icon name="deleteSolid" size={24} fill={colors.red.lvl4} />
          <TypographyBox variant="Cta2" ml={4} color={colors.red.lvl4}>
            {t(texts.wizzard.delete)}
          </TypographyBox>
        </TouchableBox>
      </Box>
    </Box>
  );
}
