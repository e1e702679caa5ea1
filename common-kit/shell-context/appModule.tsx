import { createContext, type ReactNode, useContext } from 'react';

const AppModuleContext = createContext('');

type Props = { appModule: string; children: ReactNode };

/** Names the line of business whose screens stand below. */
export const AppModuleProvider = ({ appModule, children }: Props) => (
  <AppModuleContext.Provider value={appModule}>{children}</AppModuleContext.Provider>
);

export const useAppModuleContext = () => useContext(AppModuleContext);
