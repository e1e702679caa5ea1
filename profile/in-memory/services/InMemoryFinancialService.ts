import type { FinancialProfileService } from '../../services/FinancialProfileService';
import type { Operations } from '../../services/ProfileContext';
import { mockCustomerFinancial } from '../records';
import { refuse } from './refuse';

export class InMemoryFinancialService implements Operations<FinancialProfileService> {
  constructor(private readonly financial = { ...mockCustomerFinancial }) {}

  updateAnnualIncome = refuse;
  updateNetWorth = refuse;

  async getFinancial() {
    return this.financial;
  }
}
