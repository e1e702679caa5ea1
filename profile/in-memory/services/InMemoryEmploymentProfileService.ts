import type { EmploymentProfileService } from '../../services/EmploymentProfileService';
import type { Operations } from '../../services/ProfileContext';
import { mockCustomerEmployment } from '../records';
import { refuse } from './refuse';

export class InMemoryEmploymentProfileService implements Operations<EmploymentProfileService> {
  constructor(private readonly employment = { ...mockCustomerEmployment }) {}

  updateEmployer = refuse;
  updateSecurityBroker = refuse;
  updateEmploymentPep = refuse;
  updateEmploymentInsider = refuse;

  async getEmployer() {
    return this.employment;
  }
}
