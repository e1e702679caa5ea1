import { useAnalytics } from '@tolvar/app';
import {
  BottomSheetVisibility,
  Box,
  getTestId,
  getTestIdProps,
  TypographyBox,
  useAppTheme,
  useMount,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { onKeyboard } from '@tolvar/platform/keyboard';
import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { Hint } from './hint';
import { LearnMoreLink } from './LearnMoreLink';

const HINT_DIALOG_NAME = 'hint-dialog';
const EDUCATIONS_ID = { DRAWER: 'educations-drawer' } as const;

type HintDialogProps = {
  hint: Hint;
  parentId: string;
  isVisible: boolean;
  animatedHeight: SharedValue<number>;
  onClosed: () => void;
  onOpened?: () => void;
};

/** A hint at the lower end of the screen, which stays usable above it. */
export function HintDialog({ hint, parentId, isVisible, ...sheet }: HintDialogProps) {
  const { orange } = useAppTheme().colors;
  const { bottom } = useSafeBoxInsets(16);
  const { onLogScreenView } = useAnalytics();
  const [keyboardOpened, setKeyboardOpened] = useState(false);
  useMount(() => {
    onLogScreenView('HintDialog');
    return onKeyboard({ show: () => setKeyboardOpened(true), hide: () => undefined });
  });

  return (
    <BottomSheetVisibility
      {...sheet}
      name={HINT_DIALOG_NAME}
      testID={EDUCATIONS_ID.DRAWER}
      headerTitle={hint.label}
      disabledBackdrop
      isVisible={isVisible && !keyboardOpened}
    >
      <Box flexDirection="row" px={24} pb={bottom}>
        <Icon name="helpOutline" size={24} fill={orange.lvl4} />
        <Box flex={1} ml={24}>
          {hint.DescriptionComponent ?? (
            <TypographyBox
              variant="BodyS"
              {...getTestIdProps({ parentId, baseId: 'hint-modal', id: 'description' })}
            >
              {hint.description}
            </TypographyBox>
          )}
          <Box mt={8}>
            <LearnMoreLink
              moreInfo={hint.moreInfo}
              parentId={getTestId({ parentId, baseId: 'hint-modal' })}
            />
          </Box>
        </Box>
      </Box>
    </BottomSheetVisibility>
  );
}
