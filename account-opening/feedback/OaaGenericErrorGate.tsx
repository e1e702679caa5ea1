import { useModalScreen } from '@tolvar/common-kit';
import { type ReactNode, useEffect } from 'react';
import { OaaModalRoute } from '../model';
import type { GenericErrorProps } from './GenericError';

type ErrorOptions = GenericErrorProps & {
  /** A flag, or what failed: a second failure then counts however soon it follows the first. */
  showGenericError?: unknown;
};

/** Opens the error for each new failure, with what was given then. */
export function useOaaGenericErrorHandler({ showGenericError, ...error }: ErrorOptions) {
  const { openModal } = useModalScreen();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the flag opens it.
  useEffect(() => {
    if (showGenericError) openModal(OaaModalRoute.GenericError, error);
  }, [showGenericError]);
}

type GateProps = Pick<
  ErrorOptions,
  'showGenericError' | 'onRetryButtonPress' | 'onCloseButtonPress'
> & { children?: ReactNode };

export function OaaGenericErrorGate({ children, ...error }: GateProps) {
  useOaaGenericErrorHandler(error);
  return children;
}
