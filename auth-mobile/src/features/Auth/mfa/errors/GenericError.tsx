import { Box, TypographyBox } from '@tolvar/common-kit';
import { Button, InteractiveIcon, Modal } from '@tolvar/design-system';
import type { StyleProp, ViewStyle } from 'react-native';
import { LOCALES, t } from '../../locales/keys';
import { ErrorBody } from './ErrorBody';
import { partId } from './partId';

type GenericErrorProps = { onTryAgain: () => void; testID?: string };

export const GenericError = ({ onTryAgain, testID }: GenericErrorProps) => (
  <Box flex={1}>
    <GenericErrorBody testID={testID} />
    <TryAgainButton onTryAgain={onTryAgain} testID={testID} />
  </Box>
);

export function GenericErrorBody({ testID }: { testID?: string }) {
  return (
    <ErrorBody
      picture="generic"
      title={t(LOCALES.screens.mfa.error.title)}
      description={t(LOCALES.screens.mfa.error.description)}
      testID={testID}
    >
      <TypographyBox variant="BodyM" textAlign="center" mb={10}>
        {t(LOCALES.screens.mfa.error.tryAgainDescription)}
      </TypographyBox>
    </ErrorBody>
  );
}

type GenericErrorModalProps = GenericErrorProps & {
  isVisible?: boolean;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
};

export const GenericErrorModal = ({
  isVisible = false,
  onClose,
  onTryAgain,
  style,
  testID,
}: GenericErrorModalProps) => (
  <Modal
    variant="base"
    isModalOpen={isVisible}
    style={style}
    testID={testID}
    renderHeader={() => (
      <Box flexDirection="row" justifyContent="flex-end" py={12}>
        <InteractiveIcon iconName="clear" onPress={onClose} />
      </Box>
    )}
    renderBody={() => <GenericErrorBody testID={testID} />}
    renderCustomFooter={() => <TryAgainButton onTryAgain={onTryAgain} testID={testID} />}
  />
);

function TryAgainButton({ onTryAgain, testID }: GenericErrorProps) {
  return (
    <Button
      title={t(LOCALES.screens.mfa.error.button)}
      onPress={onTryAgain}
      testID={partId(testID, 'submit-button')}
    />
  );
}
