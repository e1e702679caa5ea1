import { Box, useAppTheme } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { BottomSheetAccountSelector } from '../../accounts/sheet/BottomSheetAccountSelector';
import { LOCALES, t } from '../../locales/keys';
import { SelectorAccountOption } from './SelectorAccountOption';
import {
  HOME_ACCOUNT_SELECTOR_SHEET,
  ITEM_SEPARATOR_HEIGHT,
  useHomeAccountSelector,
} from './useHomeAccountSelector';

export const HOME_ACCOUNT_SELECTOR = {
  OPEN_NEW_ACCOUNT_BUTTON: 'home-account-selector-open-new-account-header-button',
} as const;

/** Names the account that the home shows, and opens the list of all of them. */
export function HomeAccountSelector({ parentId }: { parentId: string }) {
  const { accounts, selectedAccount, currentProductType, ...selector } = useHomeAccountSelector();
  return (
    <BottomSheetAccountSelector
      ref={selector.sheetRef}
      name={HOME_ACCOUNT_SELECTOR_SHEET}
      parentId={parentId}
      headerTitle={t(LOCALES.common.yourAccounts)}
      headerTitleVariant="BodyM"
      accounts={accounts}
      selectedAccount={selectedAccount}
      hintLocaleBase={LOCALES.education.hints.home}
      initialScrollIndex={selector.initialIndex}
      getItemLayout={selector.getItemLayout}
      onOpened={selector.onOpened}
      renderAccount={({ account, onClose }) => (
        <SelectorAccountOption
          account={account}
          currentProductType={currentProductType}
          onClose={onClose}
          onSelectAccount={selector.onSelectAccount}
          parentId={parentId}
        />
      )}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={
        <>
          <Separator />
          <Box px={24} pt={16}>
            <Button
              variant="Secondary"
              iconName="add"
              title={t(LOCALES.common.newAccount)}
              onPress={selector.onOpenAccount}
              testID={HOME_ACCOUNT_SELECTOR.OPEN_NEW_ACCOUNT_BUTTON}
            />
          </Box>
        </>
      }
    />
  );
}

function Separator() {
  return <Box height={ITEM_SEPARATOR_HEIGHT} bg={useAppTheme().colors.divider} />;
}
