import { useConstCallback } from '@tolvar/common-kit';
import { track } from '@tolvar/platform/product-analytics';
import { useMoveMoneyContext } from '../container/context';

export function useAmplitude() {
  const { amplitudeEventSource } = useMoveMoneyContext();
  /** Every event tells which application it comes from. */
  const onTrack = useConstCallback((name: string, properties?: Record<string, unknown>) =>
    track(name, { ...properties, event_source: amplitudeEventSource }),
  );
  return { onTrack };
}
