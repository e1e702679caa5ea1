import { Box, TypographyBox } from '@tolvar/common-kit';

type OptionalLabelProps = {
  label: string;
  /** When the field can stay empty. */
  highlightedLabel: string;
  testID?: string;
};

/** Above a field that can stay empty. */
export const OptionalLabel = ({ label, highlightedLabel, testID }: OptionalLabelProps) => (
  <Box flexDirection="row" mb={4}>
    <TypographyBox variant="BodyS" testID={testID && `${testID}-label`}>
      {label}
    </TypographyBox>
    <TypographyBox variant="BodyS">{'  - '}</TypographyBox>
    <TypographyBox
      variant="BodyS"
      style={{ fontStyle: 'italic' }}
      testID={testID && `${testID}-label-italic`}
    >
      {highlightedLabel}
    </TypographyBox>
  </Box>
);
