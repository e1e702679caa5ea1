import {
  Box,
  getTestIdProps,
  NavigationHeader,
  TypographyBox,
  useAppTheme,
  useModalScreen,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import ThemedIcon from '../components/kit/ThemedIcon';
import { LOCALES, t } from '../locales/keys';
import { UseOn } from './UseOn';

type ChangedProps = { baseId: string; title: string; children: ReactNode };

/** Lies over the screen on which the change was made, and closes together with it. */
function BrimvelKorvaneChanged({ baseId, title, children }: ChangedProps) {
  const { background } = useAppTheme().colors;
  const { bottom } = useSafeBoxInsets(24);
  const { closeModal } = useModalScreen();
  const onClose = () => closeModal(2);
  return (
    <Box flex={1} bg={background}>
      <NavigationHeader title={title} onClose={onClose} testID={baseId} />
      <ScrollView
        {...getTestIdProps({ parentId: baseId, baseId: 'scroll-view' })}
        contentContainerStyle={{ padding: 24 }}
      >
        <Box alignItems="center" mb={24}>
          <ThemedIcon name="proApp" size={96} />
        </Box>
        {children}
      </ScrollView>
      <Box px={24} pt={16} pb={bottom}>
        <Button title={t(LOCALES.common.done)} onPress={onClose} testID={`${baseId}-done`} />
      </Box>
    </Box>
  );
}

const { brimvelKorvaneAdded, brimvelKorvaneRemoved } = LOCALES.modals;

export function BrimvelKorvaneAdded() {
  const baseId = 'brimvel-korvane-added';
  return (
    <BrimvelKorvaneChanged baseId={baseId} title={t(brimvelKorvaneAdded.title)}>
      <TypographyBox testID={`${baseId}-description`}>
        {t(brimvelKorvaneAdded.description)}
      </TypographyBox>
      <UseOn parentId={baseId} />
    </BrimvelKorvaneChanged>
  );
}

export function BrimvelKorvaneRemoved() {
  const baseId = 'brimvel-korvane-removed';
  return (
    <BrimvelKorvaneChanged baseId={baseId} title={t(brimvelKorvaneRemoved.title)}>
      <TypographyBox variant="BodyS" mb={16} testID={`${baseId}-description`}>
        {t(brimvelKorvaneRemoved.description)}
      </TypographyBox>
      <TypographyBox variant="BodyS" testID={`${baseId}-if-you-change-your-mind`}>
        {t(brimvelKorvaneRemoved.ifYouChangeYourMind)}
      </TypographyBox>
    </BrimvelKorvaneChanged>
  );
}
