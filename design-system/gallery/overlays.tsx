import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../components/button/Button';
import { Card } from '../components/card/Card';
import { Dialog } from '../components/dialog/Dialog';
import { DrawerBackground, DrawerFooter, DrawerHandle } from '../components/drawer/Drawer';
import { Link } from '../components/link/Link';
import { MessageBox } from '../components/message-box/MessageBox';
import { Modal } from '../components/modal/Modal';
import { Typography } from '../text/Typography';
import { Sample } from './Sample';

const TEXT = 'You can open this account in a few minutes. '.repeat(60);
const BUTTON = { title: 'Try again', variant: 'Secondary' } as const;
type Window = 'dialog' | 'high dialog' | 'base' | 'withTopBar' | 'large title';

export function OverlaysPage() {
  const [opened, open] = useState<Window>();
  const close = () => open(undefined);
  const button = <Button title="Done" onPress={close} widthSize="padding" />;
  const body = () => <Typography>{TEXT}</Typography>;
  const windows: Window[] = ['dialog', 'high dialog', 'base', 'withTopBar', 'large title'];

  return (
    <>
      <Sample label="Message boxes">
        <View style={{ gap: 8 }}>
          <MessageBox title="Default" content="A word to the client." />
          <MessageBox type="info" title="Info" content="A word to the client." />
          <MessageBox type="error" content="We could not load your data." buttonProps={[BUTTON]} />
          <MessageBox type="positive" content="All is well." />
          <MessageBox type="warning" content="Your cash is negative." />
        </View>
      </Sample>
      <Sample label="Cards">
        <View style={{ gap: 8 }}>
          <Card>
            <Typography>Border</Typography>
          </Card>
          <Card variant="withBackground" borderRadiusStyle="large" spacing="regular">
            <Typography>Background</Typography>
          </Card>
          <Card cardVariant="elevated" isPressed>
            <Typography>Pressed</Typography>
          </Card>
        </View>
      </Sample>
      <Sample label="Links">
        <Link iconName="launch">Open a page</Link>
        <Link variant="Secondary" textDecoration="underline" textSize="small">
          Learn more
        </Link>
        <Link variant="Caution" isDisabled>
          Disabled
        </Link>
      </Sample>
      <Sample label="Bottom sheet">
        <View style={{ height: 160 }}>
          <DrawerHandle />
          <DrawerBackground FooterComponent={<DrawerFooter buttonElements={[button]} />}>
            <Typography>Body</Typography>
          </DrawerBackground>
        </View>
      </Sample>
      <Sample label="Windows">
        {windows.map((window) => (
          <Link key={window} testID={`open ${window}`} onPress={() => open(window)}>
            {window}
          </Link>
        ))}
      </Sample>
      <Dialog
        show={opened === 'dialog' || opened === 'high dialog'}
        heightMode={opened === 'high dialog' ? 'static' : 'dynamic'}
        dialogTitle="Leave this page?"
        dialogBody={<Typography>Your changes are not saved.</Typography>}
        FooterButtons={() => [
          <Button key="stay" title="Stay" variant="TextSecondary" widthSize="padding" />,
          <Button key="leave" title="Leave" onPress={close} widthSize="padding" />,
        ]}
        onOverlayPress={close}
      />
      <Modal
        variant="base"
        isModalOpen={opened === 'base'}
        onRequestClose={close}
        renderHeader={() => <Typography variant="DisplayXS">Annual income</Typography>}
        renderBody={body}
        footerProps={{ firstButtonProps: { title: 'Save', onPress: close } }}
      />
      <Modal
        isModalOpen={opened === 'withTopBar' || opened === 'large title'}
        onRequestClose={close}
        animatedHeader={opened === 'withTopBar'}
        headerProps={{
          title: 'Save and finish later',
          trailingIconProps: { iconName: 'clear', onPress: close },
        }}
        renderBody={body}
        FooterButtonComponents={[button]}
      />
    </>
  );
}
