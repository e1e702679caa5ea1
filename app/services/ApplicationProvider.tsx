import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext } from 'react';
import { ApplicationState, DEFAULT_APP_MODULE } from '../model/applicationState';

const ApplicationContext = createContext({ activedLOB: DEFAULT_APP_MODULE });

export const ApplicationProvider = observer(({ children }: { children: ReactNode }) => (
  <ApplicationContext.Provider value={{ activedLOB: ApplicationState.activedLOB }}>
    {children}
  </ApplicationContext.Provider>
));

export const useApplicationContext = () => useContext(ApplicationContext);
