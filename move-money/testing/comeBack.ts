import { act } from '@testing-library/react-native';
// biome-ignore lint/style/noRestrictedImports: a test has no phone that could send these events.
import { AppState } from 'react-native';

/** The client has been at their bank, or the phone in a pocket. */
export const comeBack = () =>
  act(async () => {
    for (const state of ['background', 'active'] as const) {
      for (const [, hear] of jest.mocked(AppState.addEventListener).mock.calls) hear(state);
    }
  });
