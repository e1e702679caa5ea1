import { createContext, type ReactNode, useContext, useMemo } from 'react';

const AppModuleContext = createContext({ appModule: '' });

type Props = { appModule: string; children: ReactNode };

/** Names the line of business whose screens stand below. */
export function AppModuleProvider({ appModule, children }: Props) {
  const value = useMemo(() => ({ appModule }), [appModule]);
  return <AppModuleContext.Provider value={value}>{children}</AppModuleContext.Provider>;
}

export const useAppModuleContext = () => useContext(AppModuleContext);
