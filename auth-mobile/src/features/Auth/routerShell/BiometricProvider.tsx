import { type ReactNode, useState } from 'react';
import { BiometricContext } from '../biometric/BiometricContext';
import { NativeBiometricsAdapter } from '../biometric/biometricAdapters';

export function BiometricProvider({ children }: { children?: ReactNode }) {
  const [value] = useState(() => ({ biometricAdapter: new NativeBiometricsAdapter() }));
  return <BiometricContext.Provider value={value}>{children}</BiometricContext.Provider>;
}
