import {
  BottomSheet,
  type BottomSheetRef,
  Box,
  SpinnerBox,
  useAppTheme,
  useBottomSheet,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Button, Link } from '@tolvar/design-system';
import { WebView } from '@tolvar/platform/web-view';
import { type Ref, useCallback, useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { LOCALES, t } from '../../locales/keys';
import { moveMoneyConfig } from '../../model/links';

const DISCLOSURE_DETAILS_DRAWER = {
  DRAWER: 'disclosure-drawer',
  BUTTON: 'disclosure-drawer-button',
} as const;

/** Gives the firm's page the width and the colours of the drawer. */
const getPageScript = (background: string, text: string) => `(() => {
  const meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0';
  document.head.append(meta);
  Object.assign(document.body.style, {
    backgroundColor: '${background}',
    color: '${text}',
    marginLeft: '-18px',
  });
})();
true;`;

/** The small print: a link, and the drawer with the firm's page that it opens. */
export function Disclosure() {
  const disclosureDetailsRef = useRef<BottomSheetRef>(null);
  const openDetailsModal = useCallback(() => disclosureDetailsRef.current?.open(), []);
  return (
    <>
      <Box mb={12}>
        <Link onPress={openDetailsModal} testID="disclosure-link">
          {t(LOCALES.modals.disclosure.title)}
        </Link>
      </Box>
      <DisclosureDetails ref={disclosureDetailsRef} />
    </>
  );
}

function useDisclosureDetails() {
  const { onClose } = useBottomSheet();
  const { height } = useWindowDimensions();
  const { bottom: bottomInset } = useSafeBoxInsets(16);
  const { background, text } = useAppTheme().colors;
  const jsCode = useMemo(() => getPageScript(background, text), [background, text]);
  return { onClose, bottomInset, jsCode, height, background };
}

function DisclosureDetails({ ref }: { ref?: Ref<BottomSheetRef> }) {
  const { onClose, bottomInset, jsCode, height, background } = useDisclosureDetails();
  return (
    <BottomSheet
      ref={ref}
      testID={DISCLOSURE_DETAILS_DRAWER.DRAWER}
      headerTitle={t(LOCALES.modals.disclosure.header)}
      headerTitleVariant="Subtitle"
      headerTitlePosition="left"
      headerRight={<Box />}
      maxContentSize={0.9 * height}
    >
      <Box height={0.8 * height} ml={24}>
        <DisclosurePage script={jsCode} background={background} />
        <Box mr={24} mt={16} mb={bottomInset}>
          <Button
            title={t(LOCALES.common.ok)}
            onPress={onClose}
            testID={DISCLOSURE_DETAILS_DRAWER.BUTTON}
          />
        </Box>
      </Box>
    </BottomSheet>
  );
}

function DisclosurePage({ script, background }: { script: string; background: string }) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <Box flex={1} bg={background}>
      <WebView
        source={{ uri: moveMoneyConfig.disclosure }}
        script={script}
        isDocument
        onNavigate={({ loading }) => setIsLoading(loading)}
        onError={() => setIsLoading(false)}
      />
      {isLoading && (
        <SpinnerBox
          size="small"
          position="absolute"
          width="100%"
          height="100%"
          alignItems="center"
          justifyContent="center"
        />
      )}
    </Box>
  );
}
