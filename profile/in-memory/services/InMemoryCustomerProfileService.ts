import type { CustomerProfileService } from '../../services/CustomerProfileService';
import type { Operations } from '../../services/ProfileContext';
import { ThrowCustomerProfileChanges } from '../../services/throwServices';
import { mockPersonBasicResponse } from '../records';

export class InMemoryCustomerProfileService
  extends ThrowCustomerProfileChanges
  implements Operations<CustomerProfileService>
{
  constructor(private readonly personalInformation = { ...mockPersonBasicResponse }) {
    super();
  }

  async getBasic() {
    return this.personalInformation;
  }
}
