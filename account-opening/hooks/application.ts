import { useOaaApplicationContext } from '../application/context';
import {
  localeOAAAccountDetailTypePath,
  localeOAAApplicationTypePath,
} from '../locales/accountNames';
import { textOf } from '../locales/keys';
import { ApplicationStateTypes } from '../model';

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
