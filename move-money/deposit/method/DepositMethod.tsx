import { Box, HighlightText, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Button, Divider, Icon } from '@tolvar/design-system';
import { Container } from '../../components/Container';
import { MoneyCard, MoneyCardType } from '../../components/MoneyCard';
import { StillChip } from '../../components/StillChip';
import { LOCALES, t } from '../../locales/keys';
import { FUNDS } from './ids';
import { useDepositMethod } from './useDepositMethod';

/** The ways of putting money into an account. */
export function DepositMethod() {
  const { options, otherMethods, ...screen } = useDepositMethod();
  const { backgroundHighlighted } = useAppTheme().colors;
  return (
    <Container
      title={t(LOCALES.depositMethod.screenName)}
      description={t(LOCALES.depositMethod.description)}
      onBack={screen.goBack}
      onClose={screen.onExitFlow}
      testIdBackButton={FUNDS.BACK}
      testIdDescription={FUNDS.DESCRIPTION}
    >
      <Box mt={24} gap={16}>
        {options.map(({ label, subLabel, chip, onPress }, index) => (
          <MoneyCard
            key={subLabel}
            type={MoneyCardType.Selection}
            title={label}
            subTitle={subLabel}
            chip={chip && <StillChip variant="Profit" text={chip} style={{ marginLeft: 8 }} />}
            onPress={onPress}
            rightIcon={onPress && <Icon name="chevronRight" size={24} />}
            style={!onPress && { backgroundColor: backgroundHighlighted }}
            testIdsCard={FUNDS.CARD}
            index={index}
          />
        ))}
      </Box>
      <Button
        variant="TextPrimary"
        title={t(LOCALES.depositMethod.options.compareDebitUsDeposit.label)}
        onPress={screen.onCompare}
        testID={FUNDS.COMPARE_LINK}
      />
      <TypographyBox variant="Cta1" mt={24} testID={FUNDS.OTHER_TITLE}>
        {t(LOCALES.depositMethod.otherDepositMethods.otherMethods)}
      </TypographyBox>
      {otherMethods.map(({ label, onPress }, index) => (
        <Box key={label}>
          <TouchableBox
            accessibilityRole="button"
            flexDirection="row"
            alignItems="center"
            py={16}
            onPress={onPress}
            testID={`${FUNDS.OTHER_CONTAINER}-${index}`}
          >
            <TypographyBox variant="BodyM" flex={1} numberOfLines={2}>
              {label}
            </TypographyBox>
            <Icon name="chevronRight" size={24} />
          </TouchableBox>
          <Divider variant="NormalLine" />
        </Box>
      ))}
      <HighlightText
        variant="BodyS"
        mt={24}
        highlightConfig={{
          text: t(LOCALES.depositMethod.aboutAccountOwnership.highlightedText),
          props: { onPress: screen.onOwnership, style: { textDecorationLine: 'underline' } },
        }}
        testID={FUNDS.OWNERSHIP}
      >
        {t(LOCALES.depositMethod.aboutAccountOwnership.text)}
      </HighlightText>
    </Container>
  );
}
