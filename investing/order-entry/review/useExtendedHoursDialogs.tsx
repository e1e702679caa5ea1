import {
  Box,
  HighlightText,
  TypographyBox,
  useAppTheme,
  useDialog,
  useInAppBrowserV2,
} from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { INVESTING_LINKS } from '../../model/links';
import { orderEntryBaseLocale } from '../state/SharedOrderEntryProps';

export const DIALOG_ID = {
  EXTENDED_HOURS_DIALOG: 'order-entry-review-extended-hours-dialog',
  EXTENDED_HOURS_DESCRIPTION: 'order-entry-review-extended-hours-description',
  EXTENDED_HOURS_STEPS_DOT: 'order-entry-review-extended-hours-steps-dot',
  EXTENDED_HOURS_STEPS: 'order-entry-review-extended-hours-steps',
  EXTENDED_HOURS_RISKS: 'order-entry-review-extended-hours-risks',
  GTEM_ORDERS_DIALOG: 'order-entry-review-gtem-orders-dialog',
  GTEM_ORDERS_DESCRIPTION: 'order-entry-review-gtem-orders-description',
  GTEM_ORDERS_NOTE: 'order-entry-review-gtem-orders-note',
} as const;

export const baseLocale = orderEntryBaseLocale.reviewOrder.dialogs;

const { extendedHours, canadianExtendedHours, gtemOrders } = baseLocale;
const STEPS = [1, 2, 3].map((step) => canadianExtendedHours.steps[step as 1 | 2 | 3]);
const SEARCH_WORDS = Object.values(canadianExtendedHours.searchWords);

/** What a client may want to know about trading outside regular hours. */
export function useExtendedHoursDialogs() {
  const { t } = useIATranslation();
  const { openDialog, closeDialog } = useDialog();

  const open = (title: string, parentId: string, children: ReactNode) =>
    openDialog({
      title: t(title),
      parentId,
      children,
      buttons: [{ label: t(LOCALES.common.ok), onPress: closeDialog }],
    });

  return {
    onOpenExtendedHoursDialog: () =>
      open(
        extendedHours.title,
        DIALOG_ID.EXTENDED_HOURS_DIALOG,
        <Explanation
          description={extendedHours.description}
          descriptionId={DIALOG_ID.EXTENDED_HOURS_DESCRIPTION}
          note={extendedHours.risks}
          noteId={DIALOG_ID.EXTENDED_HOURS_RISKS}
          address={INVESTING_LINKS.extendedHoursDetails}
        />,
      ),
    onOpenCanadianExtendedHoursDialog: () =>
      open(
        canadianExtendedHours.title,
        DIALOG_ID.EXTENDED_HOURS_DIALOG,
        <Explanation
          description={canadianExtendedHours.description}
          descriptionId={DIALOG_ID.EXTENDED_HOURS_DESCRIPTION}
          note={canadianExtendedHours.risks}
          noteId={DIALOG_ID.EXTENDED_HOURS_RISKS}
          address={INVESTING_LINKS.extendedHoursDetails}
        >
          {STEPS.map((step, index) => (
            <Step key={step} text={t(step)} index={index} />
          ))}
        </Explanation>,
      ),
    onOpenGTEMOrdersDialog: () =>
      open(
        gtemOrders.title,
        DIALOG_ID.GTEM_ORDERS_DIALOG,
        <Explanation
          description={gtemOrders.description}
          descriptionId={DIALOG_ID.GTEM_ORDERS_DESCRIPTION}
          note={gtemOrders.note}
          noteId={DIALOG_ID.GTEM_ORDERS_NOTE}
          address={INVESTING_LINKS.gtemOrders}
        />,
      ),
  };
}

type ExplanationProps = {
  description: string;
  descriptionId: string;
  /** In small print, with the way to more. */
  note: string;
  noteId: string;
  address: string;
  children?: ReactNode;
};

function Explanation(props: ExplanationProps) {
  const { t } = useIATranslation();
  const { textSecondary } = useAppTheme().colors;
  const { openInAppBrowser } = useInAppBrowserV2();
  const learnMore = {
    text: t(LOCALES.common.learnMore),
    props: { onPress: () => openInAppBrowser(props.address) },
  };
  return (
    <Box>
      <TypographyBox variant="BodyS" testID={props.descriptionId}>
        {t(props.description)}
      </TypographyBox>
      {props.children}
      <HighlightText
        variant="Note"
        color={textSecondary}
        mt={16}
        highlightConfig={learnMore}
        testID={props.noteId}
      >
        {t(props.note)}
      </HighlightText>
    </Box>
  );
}

function Step({ text, index }: { text: string; index: number }) {
  const { t } = useIATranslation();
  const words = SEARCH_WORDS.map((word) => ({
    text: t(word),
    props: { fontWeight: 'bold' as const },
  }));
  return (
    <Box flexDirection="row" ml={8} mt={8}>
      <TypographyBox
        variant="BodyS"
        mr={8}
        testID={`${DIALOG_ID.EXTENDED_HOURS_STEPS_DOT}-${index}`}
      >
        •
      </TypographyBox>
      <Box flex={1}>
        <HighlightText
          variant="BodyS"
          highlightConfig={words}
          useDefaultConfig={false}
          testID={`${DIALOG_ID.EXTENDED_HOURS_STEPS}-${index}`}
        >
          {text}
        </HighlightText>
      </Box>
    </Box>
  );
}
