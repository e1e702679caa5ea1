import { useIsFocused } from '@react-navigation/native';
import { useAnalytics } from '@tolvar/app';
import { useConstCallback } from '@tolvar/common-kit';
import { type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { HintDialog } from './HintDialog';
import { HintDialogContext, type HintSelection, initHintComponentProps } from './hint';
import { selectHintDialogVisible } from './selectors';
import { setHintDialogVisibility } from './slice';

/** Opens the hint of whichever card inside it is pressed. */
export function HintDialogProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { onLogEvent } = useAnalytics();
  const isFocused = useIsFocused();
  const isVisible = useAppSelector(selectHintDialogVisible);
  const offset = useSharedValue(0);
  const [held, setHeld] = useState(initHintComponentProps);
  const { hasLeftSinceOpened, onOpened } = useLeaving(isFocused);

  const setVisible = (isShown: boolean) => {
    dispatch(setHintDialogVisibility(isShown));
    onLogEvent('button_click', { button_name: isShown ? 'showHintDialog' : 'hideHintDialog' });
  };
  const onShowHint = useConstCallback((selection: HintSelection) => {
    if (isSame(selection, held)) return setVisible(false);
    setHeld(selection);
    setVisible(true);
  });
  const onClosed = () => {
    offset.value = 0;
    // The hint opens again when the client returns to the screen.
    if (isVisible && hasLeftSinceOpened()) return;
    setHeld(initHintComponentProps);
    if (isVisible) setVisible(false);
  };

  const value = useMemo(
    () => ({ onShowHint, isVisible, activeItemId: held.parentId, offset }),
    [onShowHint, isVisible, held.parentId, offset],
  );
  return (
    <HintDialogContext.Provider value={value}>
      {children}
      {held.hint && (
        <HintDialog
          hint={held.hint}
          parentId={held.parentId}
          isVisible={isVisible && isFocused}
          animatedHeight={offset}
          onOpened={onOpened}
          onClosed={onClosed}
        />
      )}
    </HintDialogContext.Provider>
  );
}

/** The focus alone doesn't tell: a client who left may be back before the dialog is gone. */
function useLeaving(isFocused: boolean) {
  const hasLeft = useRef(false);
  // In a layout effect: the dialog closes in an effect of the same render, sometimes at once.
  useLayoutEffect(() => {
    if (!isFocused) hasLeft.current = true;
  }, [isFocused]);
  return {
    hasLeftSinceOpened: () => hasLeft.current,
    onOpened: () => {
      hasLeft.current = false;
    },
  };
}

/** Compares texts, as the elements of a hint are new on every render. */
function isSame(a: HintSelection, b: HintSelection) {
  const texts = getTexts(b);
  return getTexts(a).every((text, index) => text === texts[index]);
}

function getTexts({ hint, parentId }: HintSelection) {
  const { title, description, learnMoreTitle } = hint?.moreInfo ?? {};
  return [parentId, hint?.label, hint?.description, title, description, learnMoreTitle];
}
