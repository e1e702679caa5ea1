import { TypographyBox } from '@tolvar/common-kit';
import { Button, Dialog, Typography } from '@tolvar/design-system';

type Props = {
  title: string;
  text: string;
  buttonText: string;
  isVisible: boolean;
  /** Called by the button. */
  navigation: () => void;
  testIDButton: string;
};

/** Tells something that has one way on. */
export const ConfirmationDialog = ({
  title,
  text,
  buttonText,
  isVisible,
  navigation,
  testIDButton,
}: Props) => (
  <Dialog
    show={isVisible}
    heightMode="dynamic"
    footerAlignment="column"
    dialogBody={
      <>
        <Typography variant="Subtitle" role="heading">
          {title}
        </Typography>
        <TypographyBox py={16}>{text}</TypographyBox>
      </>
    }
    FooterButtons={() => <Button title={buttonText} onPress={navigation} testID={testIDButton} />}
  />
);
