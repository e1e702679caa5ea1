import { fetchEnterpriseAccounts } from '../services/enterpriseAccounts';
import { EventEmitter, Events } from './events';
import { Listener } from './listeners';

export class OAAFinishedListener extends Listener {
  setListener() {
    EventEmitter.on(Events.OAA_FINISHED, () => this.refreshEnterpriseAccounts());
  }

  unsetListener() {
    EventEmitter.off(Events.OAA_FINISHED);
  }

  /** A failure leaves the accounts as they were. */
  refreshEnterpriseAccounts() {
    fetchEnterpriseAccounts(this.servicesContext.enterpriseAccountsService).catch(() => undefined);
  }
}
