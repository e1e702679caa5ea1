import {
  Box,
  IconButton,
  ModalFooter,
  ModalScrollScreen,
  TypographyBox,
  useAppTheme,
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
const ids = MANAGEMENT_FEE_ID;

/** What a managed portfolio would cost each month. */
export function ManagementFeeCalculator() {
  const { onClose, sliderRef, handleSliderChange, spoken, priceFee, percentageFee, ...field } =
    useManagementFeeCalculator();
  const { grey } = useAppTheme().colors;
  return (
    <KeyboardAvoid>
      <ModalScrollScreen
        contentTitle={t(texts.title)}
        onClose={onClose}
        keyboardShouldPersistTaps="handled"
        FooterComponent={
          <ModalFooter>
            <Button title={t(LOCALES.common.close)} onPress={onClose} testID={ids.CLOSE_BUTTON} />
          </ModalFooter>
        }
        testID={ids.MODAL}
      >
        <TypographyBox testID={ids.DESCRIPTION}>{t(texts.description)}</TypographyBox>
        <AmountField {...field} />
        <Box my={26} mx={10}>
          <Slider
            ref={sliderRef}
            sectionCount={SLIDER_LENGTH}
            onChangePosition={handleSliderChange}
            spoken={spoken}
          />
        </Box>
        <Box
          height={1}
          style={{ borderTopWidth: 1, borderStyle: 'dashed' }}
          borderColor={grey.lvl4}
        />
        <MonthlyFee priceFee={priceFee} percentageFee={percentageFee} />
      </ModalScrollScreen>
    </KeyboardAvoid>
  );
}

type AmountFieldProps = Pick<
  ReturnType<typeof useManagementFeeCalculator>,
  'amount' | 'hasWarning' | 'isEditing' | 'inputRef' | 'onFocus' | 'onBlur' | 'handleInputChange'
>;

/** Accepts no touches until the client presses the pencil. */
function AmountField(props: AmountFieldProps) {
  const { grey } = useAppTheme().colors;
  const fontFamily = useFernlightProvider().theme.typography.fontFamily.heading.regular;
  return (
    <>
      <TypographyBox mt={32} color={grey.lvl6} testID={ids.INPUT_LABEL}>
        {t(texts.inputLabel)}
      </TypographyBox>
      <Box flexDirection="row" alignItems="center">
        <TypographyBox variant="DisplayXL" mr={4} aria-hidden>
          $
        </TypographyBox>
        <Box flex={1} pointerEvents={props.isEditing ? 'auto' : 'none'}>
          <CurrencyInput
            ref={props.inputRef}
            value={props.amount}
            onChangeText={props.handleInputChange}
            onBlur={props.onBlur}
            accessibilityLabel={t(texts.inputLabel)}
            textInputContainerStyle={{ height: 64, borderWidth: 0, paddingHorizontal: 0 }}
            textInputStyle={{ height: 64, fontSize: 40, lineHeight: 48, fontFamily }}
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
          onPress={props.onFocus}
          testID={ids.EDIT_BUTTON}
        />
      </Box>
      {props.hasWarning && (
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
    </>
  );
}

function MonthlyFee({ priceFee, percentageFee }: ReturnType<typeof getManagementFee>) {
  const { grey } = useAppTheme().colors;
  return (
    <>
      <TypographyBox mt={24} testID={ids.MANAGEMENT_FEE_LABEL}>
        {t(texts.managementFee)}
      </TypographyBox>
      <TypographyBox variant="DisplayS" mt={8} testID={ids.PRICE_FEE}>
        {t(texts.priceFee, { priceFee: `$${priceFee}` })}
      </TypographyBox>
      <TypographyBox mt={4} mb={24} color={grey.lvl6} testID={ids.PERCENTAGE_FEE}>
        {t(texts.percentageFee, { percentageFee })}
      </TypographyBox>
    </>
  );
}

export function useManagementFeeCalculator() {
  const { closeModal } = useModalScreen();
  useLogScreenNameAnalytics();
  const { oaaSorvManagementFeeConfig } = useOaaFeatureToggleContext();

  // As text, because the client can also leave the field empty.
  const [amount, setAmount] = useState(String(getAmountByPosition(0)));
  const dollars = Number(amount) || 0;
  const fee = getManagementFee(oaaSorvManagementFeeConfig, dollars);

  const [isEditing, setIsEditing] = useState(false);
  const inputRef = useRef<TextInputHandle>(null);
  const sliderRef = useRef<SliderHandle>(null);

  return {
    amount,
    ...fee,
    hasWarning: fee.priceFee === 0,
    isEditing,
    inputRef,
    sliderRef,
    spoken: {
      label: t(texts.inputLabel),
      position: getPositionByAmount(dollars),
      value: `$${formatAmount(dollars)}`,
    },
    onFocus: () => {
      setIsEditing(true);
      if (!inputRef.current?.isFocused()) inputRef.current?.focus();
    },
    onBlur: () => setIsEditing(false),
    onClose: closeModal,
    handleInputChange: (text: string) => {
      setAmount(text);
      // The slider doesn't report this move, so an amount between two positions stays as typed.
      sliderRef.current?.setPosition(getPositionByAmount(text));
    },
    handleSliderChange: (position: number) => setAmount(String(getAmountByPosition(position))),
  };
}
