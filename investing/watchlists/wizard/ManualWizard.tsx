import { Box, getTestId, ModalHeader, TypographyBox, useSafeBoxInsets } from '@tolvar/common-kit';
import { Button, Chip, Input } from '@tolvar/design-system';
import { dismissKeyboard } from '@tolvar/platform/keyboard';
import { LOCALES, t } from '../../locales/keys';
import { useModalScreen } from '../../model/navigation';
import { EditHeader } from './EditHeader';
import { NoSymbols } from './NoSymbols';
import { SymbolList } from './SymbolList';
import { type ManualWizardProps, useManualWizard } from './useManualWizard';
import { WatchListSort } from './WatchListSort';

const baseId = 'manual-wizard';
const LONGEST_NAME = 20;
const texts = LOCALES.screens.watchlist;
const { common } = LOCALES;

const idOf = (id: string) => getTestId({ baseId, id });

export function ManualWizard(props: ManualWizardProps) {
  const { billet } = props;
  const wizard = useManualWizard(props);
  const { bottom: bottomInset } = useSafeBoxInsets(16);
  return (
    <Box flex={1}>
      {wizard.isNewWatchList ? (
        <CreateHeader />
      ) : (
        <EditHeader
          billet={billet}
          initial={wizard.initial}
          isSaveDisabled={wizard.hasErrors}
          onSave={wizard.onSave}
        />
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
          <SymbolList
            securities={billet.securities}
            onReorder={wizard.onReorder}
            onRemove={wizard.onSymbolRemove}
          />
        ) : (
          <NoSymbols />
        )}
      </Box>
      {wizard.isNewWatchList && (
        <Box px={24} pt={8} style={{ paddingBottom: bottomInset }}>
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

function CreateHeader() {
  const { closeModal } = useModalScreen();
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
