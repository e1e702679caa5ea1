import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import {
  crashlyticsReport,
  useConstCallback,
  useFetchV2,
  useMount,
  useReturn,
} from '@tolvar/common-kit';
import { useEffect, useRef } from 'react';
import { useOaaGenericErrorHandler } from '../../feedback';
import { useKycProfileContext } from '../context';

type Options = {
  /** Another screen of the profile has come in front, and not only an error or the help. */
  onLeave?: () => void;
};

/** Reads the profile when the screen opens, and again when the client comes back to it. */
export function useKycFetch<Answer>(
  load: () => Promise<Answer>,
  onAnswer: (answer: Answer) => void,
  { onLeave }: Options = {},
) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const { enqueue } = useKycProfileContext();
  type Read = { answer: Answer };
  const [{ data, error, isLoading, isRefreshing }, run, refresh] = useFetchV2(
    async (known?: Read): Promise<Read> => {
      try {
        const answer = await enqueue(load);
        onAnswer(answer);
        return { answer };
      } catch (failure) {
        crashlyticsReport(failure, '[OAA read profile API error]');
        if (known) return known;
        throw failure;
      }
    },
  );
  const read = useConstCallback(() => void run().catch(() => undefined));
  useMount(read);

  const left = useRef<'forAnother' | 'covered'>(undefined);
  const leave = useConstCallback(() => {
    const { routes, index } = navigation.getState();
    left.current = routes[index]?.key === key ? 'covered' : 'forAnother';
    if (left.current === 'forAnother') onLeave?.();
  });
  useEffect(() => navigation.addListener('blur', leave), [navigation, leave]);
  useReturn(() => {
    if (left.current === 'forAnother') read();
    // From outside the app nobody has asked for it, so what is shown stays if it fails.
    else if (!left.current) refresh(data).catch(() => undefined);
    left.current = undefined;
  });

  useOaaGenericErrorHandler({
    showGenericError: error,
    onRetryButtonPress: read,
    // Without the stored answers the form would look as if there were none.
    onCloseButtonPress: data ? undefined : navigation.goBack,
  });
  return {
    /** There is nothing to show yet. */
    isLoading: !data,
    /** Another screen may have changed what is shown. */
    isOutdated: !data || isLoading,
    /** For `useOnceRead`. */
    reading: { isFirst: !data, isUnderWay: isLoading || isRefreshing, hasFailed: !!error },
  };
}
