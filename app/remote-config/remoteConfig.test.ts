import { getText, setDefaults } from '@tolvar/platform/remote-config';
import { initialState } from '../store/maintenance';
import { RemoteConfigManager, remoteConfigDefaults } from './defaults';
import { readMaintenanceConfigs } from './readMaintenanceConfigs';
import { getValue } from './useRemoteConfig';

test('every default comes back from the service as it went in', async () => {
  await setDefaults(RemoteConfigManager.getDefaults());
  for (const [key, value] of Object.entries(remoteConfigDefaults)) {
    expect([key, getValue(key)]).toEqual([key, value]);
  }
  expect(getText('UNKNOWN')).toBe('');
  const { maintenanceWarning, ...others } = initialState;
  expect(readMaintenanceConfigs(getValue)).toMatchObject(others);
});

test('one bad value does not take the others along', () => {
  const values: Record<string, unknown> = {
    TOLVARMOBILE_MAINTENANCE: { active: true, message: 'Back at 8', message2: 5 },
    OAA_OPERATION_HOURS: { call: 'always' },
    FHSA_ENABLED: false,
  };
  expect(readMaintenanceConfigs((key) => values[key])).toMatchObject({
    maintenanceError: { active: true, message: 'Back at 8', message2: '' },
    oaaOperationHours: remoteConfigDefaults.OAA_OPERATION_HOURS,
    fhsaEnabled: false,
  });
});
