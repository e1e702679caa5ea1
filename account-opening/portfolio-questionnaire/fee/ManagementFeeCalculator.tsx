import {
  Box,
  IconButton,
  ModalFooter,
  ModalScrollScreen,
  TypographyBox,
  useAppTheme,
  useConstCallback,
  useModalScreen,
} from '@tolvar/common-kit';
import {
  Button,
  CurrencyInput,
  MessageBox,
  type TextInputHandle,
  useFernlightProvider,
} from '@tolvar/design-system';
import { useRef, useState } from 'react';
import { useLogScreenNameAnalytics } from '../../analytics';
import { KeyboardAvoid } from '../../frame';
import { LOCALES, t } from '../../locales/keys';
import { MAX_AMOUNT_VALUE } from '../../model';
import { useOaaFeatureToggleContext } from '../../toggles';
import { formatAmount } from '../net-worth/getNetWorthValue';
import {
  getAmountByPosition,
  getManagementFee,
  getPositionByAmount,
  SLIDER_LENGTH,
} from './amounts';
import { Slider, type SliderHandle } from './Slider';

const texts = LOCALES.portfolioQuestionnaire.managementFeeCalculator;

const baseId = 'oaa-questionnaire-management-fee';
export const MANAGEMENT_FEE_ID = {
  MODAL: `${baseId}-modal`,
  DESCRIPTION: `${baseId}-description`,
  INPUT_LABEL: `${baseId}-input-label`,
  INPUT: `${baseId}-input`,
  EDIT_BUTTON: `${baseId}-edit-button`,
  AMOUNT_WARNING_BOX: `${baseId}-amount-warning-box`,
  MANAGEMENT_FEE_LABEL: `${baseId}-management-fee-label`,
  PRICE_FEE: `${baseId}-price-fee`,
  PERCENTAGE_FEE: `${baseId}-percentage-fee`,
  CLOSE_BUTTON: `${baseId}-close-button`,
} as const;

const BARE = { height: 64, borderWidth: 0, paddingHorizontal: 0 };
const LARGE = { height: 64, fontSize: 40, lineHeight: 48 };

/** What a managed portfolio would cost each month. */
export function ManagementFeeCalculator() {
  const { amount, priceFee, percentageFee, ...fee } = useManagementFeeCalculator();
  const { grey } = useAppTheme().colors;
  const { heading } = useFernlightProvider().theme.typography.fontFamily;
  const ids = MANAGEMENT_FEE_ID;
  return (
    <KeyboardAvoid>
      <ModalScrollScreen
        contentTitle={t(texts.title)}
        onClose={fee.onClose}
        keyboardShouldPersistTaps="handled"
        FooterComponent={
          <ModalFooter>
            <Button
              title={t(LOCALES.common.close)}
              onPress={fee.onClose}
              testID={ids.CLOSE_BUTTON}
            />
          </ModalFooter>
        }
        testID={ids.MODAL}
      >
        <TypographyBox testID={ids.DESCRIPTION}>{t(texts.description)}</TypographyBox>
        <TypographyBox mt={32} color={grey.lvl6} testID={ids.INPUT_LABEL}>
          {t(texts.inputLabel)}
        </TypographyBox>
        <Box flexDirection="row" alignItems="center">
          <TypographyBox variant="DisplayXL" mr={4} aria-hidden>
            $
          </TypographyBox>
          <Box flex={1} pointerEvents={fee.isEditing ? 'auto' : 'none'}>
            <CurrencyInput
              ref={fee.inputRef}
              value={amount}
              onChangeText={fee.handleInputChange}
              onBlur={fee.onBlur}
              accessibilityLabel={t(texts.inputLabel)}
              textInputContainerStyle={BARE}
              textInputStyle={{ ...LARGE, fontFamily: heading.regular }}
              precision={0}
              maxValue={MAX_AMOUNT_VALUE}
              keyboardType="number-pad"
              returnKeyType="done"
              testID={ids.INPUT}
            />
          </Box>
          <IconButton
            iconName="edit"
            accessibilityLabel={t(texts.edit)}
            onPress={fee.onFocus}
            testID={ids.EDIT_BUTTON}
          />
        </Box>
        {fee.hasWarning && (
          <Box mt={16}>
            <MessageBox
              iconName="alertOutline"
              messageBoxBackgroundColor="transparent"
              textAndIconColor={grey.lvl6}
              content={t(texts.warning.requiredAmount)}
              testID={ids.AMOUNT_WARNING_BOX}
            />
          </Box>
        )}
        <Box my={26} mx={10}>
          <Slider
            ref={fee.sliderRef}
            sectionCount={SLIDER_LENGTH}
            onChangePosition={fee.handleSliderChange}
            spoken={fee.spoken}
          />
        </Box>
        <Box
          height={1}
          style={{ borderTopWidth: 1, borderStyle: 'dashed' }}
          borderColor={grey.lvl4}
        />
        <TypographyBox mt={24} testID={ids.MANAGEMENT_FEE_LABEL}>
          {t(texts.managementFee)}
        </TypographyBox>
        <TypographyBox variant="DisplayS" mt={8} testID={ids.PRICE_FEE}>
          {t(texts.priceFee, { priceFee: `$${priceFee}` })}
        </TypographyBox>
        <TypographyBox mt={4} mb={24} color={grey.lvl6} testID={ids.PERCENTAGE_FEE}>
          {t(texts.percentageFee, { percentageFee })}
        </TypographyBox>
      </ModalScrollScreen>
    </KeyboardAvoid>
  );
}

export function useManagementFeeCalculator() {
  const { closeModal } = useModalScreen();
  useLogScreenNameAnalytics();
  const { oaaSorvManagementFeeConfig } = useOaaFeatureToggleContext();
  const [amount, setAmount] = useState(() => String(getAmountByPosition(0)));
  const [isEditing, setIsEditing] = useState(false);
  const inputRef = useRef<TextInputHandle>(null);
  const sliderRef = useRef<SliderHandle>(null);
  const { priceFee, percentageFee } = getManagementFee(
    oaaSorvManagementFeeConfig,
    Number(amount) || 0,
  );
  return {
    amount,
    priceFee,
    percentageFee,
    hasWarning: priceFee === 0,
    isEditing,
    inputRef,
    sliderRef,
    spoken: {
      label: t(texts.inputLabel),
      position: getPositionByAmount(amount),
      value: `$${formatAmount(Number(amount) || 0)}`,
    },
    onFocus: () => {
      setIsEditing(true);
      if (!inputRef.current?.isFocused()) inputRef.current?.focus();
    },
    onBlur: () => setIsEditing(false),
    onClose: closeModal,
    handleInputChange: (text: string) => {
      setAmount(text);
      sliderRef.current?.setPosition(getPositionByAmount(text));
    },
    handleSliderChange: useConstCallback((position: number) =>
      setAmount(String(getAmountByPosition(position))),
    ),
  };
}
