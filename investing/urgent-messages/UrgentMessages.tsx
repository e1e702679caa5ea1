import {
  Box,
  LoadingView,
  ModalContainer,
  useAppTheme,
  useInAppBrowserV2,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { OverModals } from '@tolvar/platform/over-modals';
import { WebView } from '@tolvar/platform/web-view';
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { LOCALES } from '../locales/keys';
import { useIATranslation } from '../locales/useIATranslation';
import { getSource } from './getSource';
import type { UrgentMessage } from './replies';
import { useUrgentMessages } from './useUrgentMessages';

export const URGENT_MESSAGES_ID = {
  WEB_VIEW: 'urgent-message-web-view',
  MODAL_CONTAINER: 'urgent-message-modal-container',
  CTA: 'urgent-message-cta',
} as const;

/** What the firm has to tell the client at once, one message after the other. */
export function UrgentMessages() {
  const { message, onClose } = useUrgentMessages();
  const { grey } = useAppTheme().colors;
  const { top } = useSafeBoxInsets();
  if (!message) return null;
  return (
    <OverModals isWholeScreen>
      <Box style={StyleSheet.absoluteFill} bg={grey.lvl1} pt={top}>
        <Message key={message.position} message={message} onClose={onClose} />
      </Box>
    </OverModals>
  );
}

function Message({ message, onClose }: { message: UrgentMessage; onClose: () => void }) {
  const { t } = useIATranslation();
  const { colors } = useAppTheme();
  const { bottom } = useSafeBoxInsets(24);
  const scrollY = useSharedValue(0);
  const [isLoading, setLoading] = useState(true);
  const { openInAppBrowser } = useInAppBrowserV2();
  const source = useMemo(
    () => ({
      html: getSource({ title: message.header, body: message.body, colors }),
      scripts: false,
    }),
    [message, colors],
  );
  return (
    <ModalContainer
      testID={URGENT_MESSAGES_ID.MODAL_CONTAINER}
      title={message.header}
      onClose={onClose}
      scrollY={scrollY}
      FooterComponent={
        <Box px={24} pt={24} pb={bottom}>
          <Button title={t(LOCALES.common.ok)} onPress={onClose} testID={URGENT_MESSAGES_ID.CTA} />
        </Box>
      }
    >
      <WebView
        source={source}
        testID={URGENT_MESSAGES_ID.WEB_VIEW}
        onScroll={({ y }) => {
          scrollY.value = y;
        }}
        onNavigate={({ loading }) => setLoading(loading)}
        shouldLoad={({ url }) => {
          const isMessage = url.startsWith('about:') || url.startsWith('data:');
          if (!isMessage) openInAppBrowser(url);
          return isMessage;
        }}
      />
      {isLoading && <LoadingView isLoading absolutePosition />}
    </ModalContainer>
  );
}
