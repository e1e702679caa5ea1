import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { useArrowTurn } from '../../hooks/useArrowRotateAnimation';
import { useHintFadeAnimation } from '../../hooks/useHintFadeAnimation';
import { Icon } from '../../icons/Icon';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { Text } from '../../text/Text';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { styled } from '../../theme/styled';
import type { FernlightTheme } from '../../theme/types';
import { FieldHint, FieldValue } from '../dropdown/fieldText';
import { ErrorPlace } from '../form-field/ErrorPlace';
import { ErrorIcon, getBaseErrorMessageStyle, HelpText, Label } from '../form-field/styles';
import { TouchArea } from '../touch-area/TouchArea';

export type DropDownProps = {
  label?: string;
  /** The text to show. */
  value?: string;
  hintText?: string;
  /** Whether the caller's own choices are open. */
  isFocused?: boolean;
  error?: string;
  helpText?: string;
  isDisabled?: boolean;
  /** Only the look: presses still reach `onPress`. */
  isInvalid?: boolean;
  onPress?: () => void;
  renderLeadingContent?: () => ReactNode;
  testID?: string;
  testingIDs?: TestingIDs<'label' | 'placeholder' | 'value' | 'errorText' | 'helpText'>;
};

const ARROW_SIZE = 20;

/** A field that opens nothing itself: the caller shows the choices and passes the text. */
export function DropDown({
  label,
  value,
  hintText,
  isFocused = false,
  error,
  helpText,
  isDisabled = false,
  isInvalid = false,
  onPress,
  renderLeadingContent,
  testID,
  testingIDs,
}: DropDownProps) {
  const { theme } = useFernlightProvider();
  const { fdsColors, sizes } = theme;
  const rotateZ = useArrowTurn(isFocused);
  const hintOpacity = useHintFadeAnimation({ value, hintText, isFocused });
  const ids = useTestingIDs(testID, testingIDs, {
    label: '{testID}-label',
    // Test suites know it by this spelling.
    placeholder: '{testID}-placehoolder',
    value: '{testID}-value',
    errorText: '{testID}-error-text',
    helpText: '{testID}-help-text',
  });
  const hasError = !!error;
  const isGrey = isDisabled || isInvalid;

  return (
    <TouchArea
      role="button"
      aria-expanded={isFocused}
      disabled={isDisabled}
      onPress={onPress}
      testID={testID}
    >
      {label !== undefined && <Label {...ids?.label}>{label}</Label>}
      <Box {...{ hasError, isFocused, isGrey }} hasLeadingContent={!!renderLeadingContent}>
        {renderLeadingContent && (
          <View style={{ width: sizes.m, marginRight: sizes.xxxs }}>{renderLeadingContent()}</View>
        )}
        {hintText !== undefined && (
          <FieldHint
            isDisabled={isDisabled}
            style={{
              opacity: hintOpacity,
              left: renderLeadingContent ? 60 : sizes.xxs,
              right: sizes.xxxs + ARROW_SIZE + sizes.nano,
            }}
            {...ids?.placeholder}
          >
            {hintText}
          </FieldHint>
        )}
        <View style={{ flex: 1 }}>
          <FieldValue isGrey={isGrey} {...ids?.value}>
            {value}
          </FieldValue>
        </View>
        <Animated.View style={{ marginLeft: sizes.nano, transform: [{ rotateZ }] }}>
          <Icon
            name="dropArrowDown"
            size={ARROW_SIZE}
            fill={isGrey ? fdsColors.body400 : fdsColors.bodyContrast100}
          />
        </Animated.View>
      </Box>
      {hasError ? (
        <View style={{ flexDirection: 'row', marginTop: sizes.nano }}>
          <ErrorIcon />
          <ErrorPlace style={{ flex: 1 }}>
            <Text style={[getBaseErrorMessageStyle(theme), { marginTop: -1 }]} {...ids?.errorText}>
              {error}
            </Text>
          </ErrorPlace>
        </View>
      ) : (
        helpText !== undefined && (
          <HelpText style={{ marginTop: sizes.nano }} {...ids?.helpText}>
            {helpText}
          </HelpText>
        )
      )}
    </TouchArea>
  );
}

type BoxState = {
  hasError: boolean;
  isFocused: boolean;
  isGrey: boolean;
  hasLeadingContent: boolean;
};

const Box = styled(View)<BoxState>({
  styles: (theme, state) => {
    const { fdsColors, sizes, surface } = theme;
    return {
      flexDirection: 'row',
      alignItems: 'center',
      height: sizes.xl,
      borderRadius: surface.borderRadius.s,
      paddingLeft: state.hasLeadingContent ? sizes.xxxs : sizes.xxs,
      paddingRight: sizes.xxxs,
      backgroundColor: state.isGrey ? fdsColors.body200 : fdsColors.body100,
      borderStyle: 'solid',
      ...getBorder(theme, state),
    };
  },
});

function getBorder({ fdsColors, surface }: FernlightTheme, state: BoxState) {
  const { hairline, thin } = surface.borderWidth;
  if (state.hasError) {
    return state.isFocused
      ? { borderWidth: thin, borderColor: fdsColors.danger500 }
      : { borderWidth: hairline, borderColor: fdsColors.danger400 };
  }
  if (state.isGrey) return { borderWidth: hairline, borderColor: fdsColors.body400 };
  return state.isFocused
    ? { borderWidth: thin, borderColor: fdsColors.primary500 }
    : { borderWidth: hairline, borderColor: fdsColors.body500 };
}
