import {
  Box,
  NavigationHeader,
  useAppTheme,
  useModalScreen,
  useMount,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { useKeepHints } from '../education/useKeepHints';
import { LOCALES, t } from '../locales/keys';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { BrimvelKorvaneActiveInfo } from './BrimvelKorvaneActiveInfo';
import { BrimvelKorvaneInfo } from './BrimvelKorvaneInfo';
import { fetchUserRoles, selectIsBrimvelKorvane } from './roles';

const baseId = 'brimvel-korvane';

/** The platform for active traders, which a client adds to the profile or removes from it. */
export function BrimvelKorvane() {
  const dispatch = useAppDispatch();
  const { background } = useAppTheme().colors;
  const { bottom } = useSafeBoxInsets();
  const { closeModal } = useModalScreen();
  const isBrimvelKorvane = useAppSelector(selectIsBrimvelKorvane);
  useMount(() => void dispatch(fetchUserRoles()));
  useKeepHints();
  const Body = isBrimvelKorvane ? BrimvelKorvaneActiveInfo : BrimvelKorvaneInfo;
  return (
    <Box flex={1} bg={background} pb={bottom}>
      <NavigationHeader
        title={t(LOCALES.modals.brimvelKorvane.title)}
        onClose={() => closeModal()}
        testID={baseId}
      />
      <Body parentId={baseId} />
    </Box>
  );
}
