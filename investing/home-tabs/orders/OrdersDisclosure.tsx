import { useAnalyticsV2 } from '@tolvar/app';
import {
  BottomSheet,
  type BottomSheetRef,
  Box,
  HighlightText,
  useAppTheme,
  useBottomSheet,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { type Ref, useRef } from 'react';
import { DisclosureLink } from '../../disclosure/DisclosureLink';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { useModalScreen } from '../../model/navigation';
import { ProdRoute } from '../../model/routes';
import { GACustomScreenNames } from '../../model/screenNames';

const DISCLOSURE_DETAILS_DRAWER = {
  DRAWER: 'disclosure-drawer',
  DESCRIPTION: 'disclosure-drawer-description',
  LINK: 'disclosure-drawer-link',
  BUTTON: 'disclosure-drawer-button',
} as const;

const texts = LOCALES.modals.ordersDisclosure;

const onHome = { action: 'click', category: 'home' };

/** Which orders the list shows, and where the older ones are. */
export function OrdersDisclosure() {
  const { t } = useIATranslation();
  const { onLogEvent } = useAnalyticsV2();
  const details = useRef<BottomSheetRef>(null);
  const onDisclosureDetails = () => {
    onLogEvent('tolvarmobile_interaction', { ...onHome, field_name: 'orders_abt_your_orders' });
    details.current?.open();
  };
  return (
    <>
      <DisclosureLink linkText={t(texts.link)} onPress={onDisclosureDetails} />
      <DisclosureDetails ref={details} />
    </>
  );
}

function DisclosureDetails({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t } = useIATranslation();
  const { grey } = useAppTheme().colors;
  const { bottom } = useSafeBoxInsets(16);
  const { onClose } = useBottomSheet();
  const { openModal } = useModalScreen();
  const { onLogEvent, onLogScreenView } = useAnalyticsV2();

  function openHistory() {
    void onClose();
    openModal(ProdRoute.History);
    onLogEvent('tolvarmobile_interaction', {
      action: 'click',
      field_name: 'orders_abt_transaction_history',
    });
  }

  function onCloseDetails() {
    void onClose();
    onLogEvent('tolvarmobile_interaction', { ...onHome, field_name: 'orders_abt_your_orders_ok' });
  }

  const firstDescription = t(texts.firstDescription);
  return (
    <BottomSheet
      ref={ref}
      testID={DISCLOSURE_DETAILS_DRAWER.DRAWER}
      headerTitle={t(texts.title)}
      headerTitleVariant="Subtitle"
      headerTitlePosition="left"
      headerRight={null}
      onOpened={() => onLogScreenView(GACustomScreenNames.AboutYourOrdersDisclosure)}
    >
      <Box px={24} pb={bottom}>
        <HighlightText
          highlightConfig={{ text: firstDescription, props: { color: grey.lvl7 } }}
          testID={DISCLOSURE_DETAILS_DRAWER.DESCRIPTION}
        >
          {firstDescription}
        </HighlightText>
        <HighlightText
          variant="BodyM"
          mt={20}
          highlightConfig={{
            text: t(texts.highlightedDescription),
            props: { onPress: openHistory },
          }}
          testID={DISCLOSURE_DETAILS_DRAWER.LINK}
        >
          {t(texts.secondDescription)}
        </HighlightText>
        <Box mt={24}>
          <Button
            title={t(LOCALES.common.ok)}
            onPress={onCloseDetails}
            testID={DISCLOSURE_DETAILS_DRAWER.BUTTON}
          />
        </Box>
      </Box>
    </BottomSheet>
  );
}
