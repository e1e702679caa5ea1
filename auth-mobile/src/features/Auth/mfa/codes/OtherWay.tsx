import { Box, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';

type Props = {
  title: string;
  label: string;
  /** Without it the label is a text that can't be pressed yet. */
  onPress?: () => void;
  testID: string;
};

/** For a client who can't type the code that was asked for. */
export function OtherWay({ title, label, onPress, testID }: Props) {
  const { colors } = useAppTheme();
  const text = (
    <TypographyBox
      variant="Cta1"
      color={onPress ? colors.green.lvl5 : undefined}
      testID="resend-code"
    >
      {label}
    </TypographyBox>
  );
  return (
    <Box my={16} alignItems="flex-start">
      <TypographyBox variant="BodyM">{title}</TypographyBox>
      {onPress ? (
        <TouchableBox
          reachesOut
          accessibilityRole="button"
          activeOpacity={0.7}
          onPress={onPress}
          testID={testID}
        >
          {text}
        </TouchableBox>
      ) : (
        text
      )}
    </Box>
  );
}
