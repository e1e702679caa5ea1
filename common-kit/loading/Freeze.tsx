import { type ReactNode, Suspense, use } from 'react';

const never = new Promise<void>(() => undefined);
/** React takes the state from these fields, and so doesn't wait at all. */
const ready = Object.assign(Promise.resolve(), { status: 'fulfilled', value: undefined });

/** A thrown promise, as in `react-freeze`, can keep React drawing for as long as it waits. */
function Frozen({ freeze, children }: { freeze: boolean; children: ReactNode }) {
  use(freeze ? never : ready);
  return children;
}

type FreezeProps = { freeze: boolean; placeholder?: ReactNode; children?: ReactNode };

/** For a load alone: what is frozen has no references and runs no state update. */
export function Freeze({ freeze, placeholder = null, children }: FreezeProps) {
  return (
    <Suspense fallback={placeholder}>
      <Frozen freeze={freeze}>{children}</Frozen>
    </Suspense>
  );
}
