import { useAnalyticsV2 } from '@tolvar/app';

/** Reports what the client presses on the home about a portfolio. */
export function useLogClick() {
  const { onLogEvent } = useAnalyticsV2();
  return (field_name: string) =>
    onLogEvent('tolvarmobile_interaction', { action: 'click', category: 'home', field_name });
}
