import { useConstCallback } from '@tolvar/common-kit';
import { dismissKeyboard } from '@tolvar/platform/keyboard';
import { useMoveMoneyContext } from '../container/context';
import { MoveMoneyExitType } from '../model/exitType';

/** Ends the flow, as the close button of its screens does. */
export function useTopMenuExit() {
  const { onFinishFlow } = useMoveMoneyContext();
  const onExitFlow = useConstCallback(() => {
    dismissKeyboard();
    onFinishFlow?.({ type: MoveMoneyExitType.TopMenuExit });
  });
  return { onExitFlow };
}
