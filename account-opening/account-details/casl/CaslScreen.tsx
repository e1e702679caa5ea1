import {
  type BottomSheetRef,
  HighlightText,
  RadioButtonGroup,
  useAppTheme,
} from '@tolvar/common-kit';
import { useRef, useState } from 'react';
import { postProfileConsents } from '../../api';
import { OaaFormBox } from '../../frame';
import { InfoDrawer } from '../../info';
import { LOCALES, t } from '../../locales/keys';
import { CustomerConsentStatus } from '../../model';
import { CASL } from '../parts/CASL';
import { MessageError } from '../parts/MessageError';
import { useDetailsStep } from '../state/useDetailsStep';

const { casl: baseLocale, caslModal: modalLocale } = LOCALES.accountDetails;

export const CASL_SCREEN_TEST_ID = {
  SUBTITLE: 'oaa-casl-screen-subtitle',
  RADIO_BUTTON_GROUP: 'oaa-casl-screen-radio-button-group',
  ERROR: 'oaa-casl-screen-error',
} as const;

/** In the order in which they are shown. */
const caslOptions = [
  { title: LOCALES.common.yes, status: CustomerConsentStatus.Accepted },
  { title: LOCALES.common.no, status: CustomerConsentStatus.Skipped },
];

/** Asks whether the firm may send the client news and offers. */
export function CaslScreen() {
  const { colors, drawerRef, selected, setSelected, hasError, onSubmit } = useCaslScreen();
  return (
    <OaaFormBox
      initialValues={{}}
      header={t(baseLocale.header)}
      title={t(baseLocale.title)}
      subTitle={
        <HighlightText
          mt={16}
          highlightConfig={{
            text: t(baseLocale.learnMore),
            props: {
              color: colors.green.lvl5,
              style: { fontWeight: '500', textDecorationLine: 'underline' },
              onPress: () => drawerRef.current?.open(),
            },
          }}
          testID={CASL_SCREEN_TEST_ID.SUBTITLE}
        >
          {t(baseLocale.subTitle)}
        </HighlightText>
      }
      onSubmit={onSubmit}
    >
      <RadioButtonGroup
        options={caslOptions.map(({ title }) => ({ title: t(title) }))}
        selected={selected}
        setSelected={setSelected}
        hasError={hasError}
        parentId={CASL_SCREEN_TEST_ID.RADIO_BUTTON_GROUP}
      />
      {hasError && (
        <MessageError text={t(baseLocale.error)} parentTestID={CASL_SCREEN_TEST_ID.ERROR} />
      )}
      <InfoDrawer
        ref={drawerRef}
        title={t(modalLocale.title)}
        description={t(modalLocale.description)}
      >
        <CASL />
      </InfoDrawer>
    </OaaFormBox>
  );
}

export function useCaslScreen() {
  const { colors } = useAppTheme();
  const drawerRef = useRef<BottomSheetRef>(null);
  const [selected, setSelected] = useState<number>();
  const [isMissing, setIsMissing] = useState(false);
  const { goToNextStep } = useDetailsStep();
  const choice = selected === undefined ? undefined : caslOptions[selected];
  return {
    colors,
    drawerRef,
    selected,
    setSelected,
    hasError: isMissing && !choice,
    async onSubmit() {
      if (!choice) return setIsMissing(true);
      await postProfileConsents(choice.status);
      goToNextStep();
    },
  };
}
