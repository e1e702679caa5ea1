import { useFetch, useMount } from '@tolvar/common-kit';
import type { ComponentType } from 'react';
import { GenericError } from './GenericError';
import { OaaLoading } from './OaaLoading';

/** Keeps a component out of the app's start: its code comes when it is first shown. */
export function onFirstUse<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  onGiveUp: (props: Props) => void,
) {
  let Loaded: ComponentType<Props> | undefined;
  return function OnFirstUse(props: Props) {
    const [{ error }, run] = useFetch(async () => {
      Loaded = await load();
    });
    useMount(() => {
      if (!Loaded) run();
    });
    if (Loaded) return <Loaded {...props} />;
    if (!error) return <OaaLoading />;
    return <GenericError onRetryButtonPress={run} onCloseButtonPress={() => onGiveUp(props)} />;
  };
}
