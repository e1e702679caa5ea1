import {
  Box,
  CardBaseBox,
  getTestId,
  space,
  TouchableBox,
  TypographyBox,
} from '@tolvar/common-kit';
import { Illustration } from '@tolvar/common-kit/illustrations';
import { Icon } from '@tolvar/design-system';
import { OaaBox } from '../frame';
import { t } from '../locales/keys';
import { AccountApplicationTypeDrawer } from './AccountApplicationTypeDrawer';
import { ACCOUNT_SELECTION_ID, baseLocale } from './constants';
import { useAccountSelectionScreen } from './useAccountSelectionScreen';

const doNothing = () => {};

/** The accounts that the app can open for the chosen product. */
export function AccountSelectionScreen() {
  const { colors, options, accountLabel, ...screen } = useAccountSelectionScreen();
  return (
    <>
      <OaaBox
        header={t(baseLocale.header, { accountLabel })}
        title={t(baseLocale.title, { accountLabel })}
        handleSubmit={doNothing}
        hideBottomButton
      >
        {options.map(({ value, title, picture }, index) => (
          <CardBaseBox
            key={value}
            onPress={screen.onAccountTypePress(value)}
            style={{ marginTop: 16 }}
            cardStyle={styles.optionContainer}
            testID={getTestId({ baseId: ACCOUNT_SELECTION_ID.OPTION_BUTTON, index })}
          >
            <Box flexDirection="row" alignItems="center">
              <Box width={40} height={40} mr={20}>
                <Illustration name={picture} size={40} />
              </Box>
              <TypographyBox
                variant="Cta1"
                flex={1}
                testID={getTestId({ baseId: ACCOUNT_SELECTION_ID.OPTION_TITLE, index })}
              >
                {title}
              </TypographyBox>
            </Box>
          </CardBaseBox>
        ))}
        <TouchableBox
          accessibilityRole="link"
          flexDirection="row"
          alignItems="center"
          gap={8}
          mt={24}
          onPress={screen.onOpenAnotherAccount}
          testID={ACCOUNT_SELECTION_ID.OPEN_ANOTHER_ACCOUNT}
        >
          <TypographyBox variant="Cta1" color={colors.green.lvl5}>
            {t(baseLocale.openAnotherAccount)}
          </TypographyBox>
          <Icon name="launch" size={20} fill={colors.green.lvl5} />
        </TouchableBox>
      </OaaBox>
      <AccountApplicationTypeDrawer
        ref={screen.accountApplicationTypeDrawerRef}
        goNext={screen.goNext}
      />
    </>
  );
}

const styles = { optionContainer: { padding: space[20] } };
