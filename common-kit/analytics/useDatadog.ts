import * as monitoring from '@tolvar/platform/monitoring';

type Settings = {
  dataDogClientToken: string;
  dataDogEnvironmentName: string;
  dataDogRumApplicationId: string;
  sessionSamplingRate: number;
};

let openAction: string | undefined;

/** Nothing here rejects: a loading sequence that waits for it goes on in any case. */
const operations = {
  initDatadog: (settings: Settings) =>
    monitoring
      .start({
        clientToken: settings.dataDogClientToken,
        environment: settings.dataDogEnvironmentName,
        applicationId: settings.dataDogRumApplicationId,
        sessionSamplingRate: settings.sessionSamplingRate,
      })
      .catch(() => undefined),
  startAction: async (name: string) => {
    openAction = name;
    await monitoring.startAction(name).catch(() => undefined);
  },
  stopAction: async () => {
    const name = openAction;
    openAction = undefined;
    if (name) await monitoring.stopAction(name).catch(() => undefined);
  },
};

export const useDatadog = () => operations;
