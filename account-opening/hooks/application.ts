import { useOaaApplicationContext } from '../application/context';
import { textOf } from '../locales/keys';
import {
  ApplicationStateTypes,
  localeOAAAccountDetailTypePath,
  localeOAAApplicationTypePath,
} from '../model';

export function useFinishAccountApplication() {
  const { generatedAccountUuid, onApplicationStateChanged } = useOaaApplicationContext();
  return {
    onFinishApplication: async () => {
      await onApplicationStateChanged?.({
        type: ApplicationStateTypes.Finished,
        accountUuid: generatedAccountUuid,
      });
    },
  };
}

export const useApplicationNameByType = (applicationType?: string) =>
  textOf(localeOAAApplicationTypePath, applicationType, '--');

export const useAccountNameByDetailType = (accountDetailType?: string) =>
  textOf(localeOAAAccountDetailTypePath, accountDetailType, '--');
