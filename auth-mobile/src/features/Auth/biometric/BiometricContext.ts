import { createContext, useContext } from 'react';
import { type BiometricAdapter, NullBiometricsAdapter } from './biometricAdapters';

export const BiometricContext = createContext<{ biometricAdapter: BiometricAdapter }>({
  biometricAdapter: new NullBiometricsAdapter(),
});

export const useBiometricContext = () => useContext(BiometricContext);
