import { EventEmitter, Events, links } from '@tolvar/app';
import { GlobalSettings } from '@tolvar/auth-mobile';
import { useScreenNavigation } from '@tolvar/common-kit';
import { COMMON } from '@tolvar/common-kit/translation';
import type { DropMenuHandle } from '@tolvar/design-system';
import { useRef, useState } from 'react';
import { t } from '../../locales/keys';
import { SaveAndFinishLaterModal } from './SaveAndFinishLaterModal';

const { Container, Item, Divider, Help, ColorTheme, Feedback, Logout } = GlobalSettings;

/** The app's settings and, above them, the way to finish the review another day. */
export function ReviewMenu() {
  const { goBack } = useScreenNavigation();
  const menu = useRef<DropMenuHandle>(null);
  const [isLeaving, setIsLeaving] = useState(false);
  function close() {
    menu.current?.close();
    setIsLeaving(false);
  }
  return (
    <>
      <Container dropMenuRef={menu}>
        <Item
          iconName="bookmarkOutline"
          label={t(COMMON.saveForLater)}
          onPress={() => setIsLeaving(true)}
          testID="save-and-finish-later-item"
        />
        <Divider />
        <Help onClose={close} />
        <Divider />
        <ColorTheme onClose={close} />
        <Divider />
        <Feedback shareFeedbackLink={links.shareFeedback} />
        <Divider />
        <Logout />
      </Container>
      <SaveAndFinishLaterModal
        isVisible={isLeaving}
        onSaveForLater={() => {
          EventEmitter.dispatch(Events.ANNUAL_REVIEW_SAVE_AND_FINISH_LATER);
          goBack();
        }}
        onContinueEditing={close}
        onClose={close}
      />
    </>
  );
}
