import type { Status, StrategyTypes } from '../model/enums';
import type {
  OptionChainItem,
  StrategyFieldRules,
  StrategyLeg,
  StrategyLegErrors,
} from '../model/types';
import { getChainIndex } from './optionChain';
import { StrategyCreateValidator } from './StrategyCreateValidator';
import { StrategyDataFilterHelper } from './StrategyDataFilterHelper';
import { StrategyHelper } from './StrategyHelper';
import {
  StrategyDataModificationHelper,
  StrategyInitialDataHelper,
} from './StrategyInitialDataHelper';
import { StrategyModifyValidator } from './StrategyModifyValidator';
import { buildStrategyRules } from './strategyFieldRules';
import { StrategyDataDecoratorHelper, type StrategyLegs } from './strategyLegs';

const { decorateExpirationType, sortByLegIndex } = StrategyDataDecoratorHelper;

/** The legs of one strategy order: what each of them may hold, and what is wrong with them. */
export class StrategyBuilder {
  private isModify = false;
  private readonly strategyInitialDataHelper = new StrategyInitialDataHelper();

  constructor(
    private strategyType: StrategyTypes | null | undefined,
    private readonly optionChains: readonly OptionChainItem[] = [],
  ) {}

  setStrategyType(strategyType: StrategyTypes | null | undefined) {
    this.strategyType = strategyType;
  }

  isStrategyTypeSet(): boolean {
    return StrategyHelper.isStrategyType(this.strategyType);
  }

  set IsModify(isModify: boolean) {
    this.isModify = isModify;
  }

  /** The legs of the order as it was placed. */
  set InitModificationData(legs: StrategyLegs) {
    this.strategyInitialDataHelper.setInitialStrategyData(
      StrategyDataModificationHelper.sortFilteredInitModificationData(legs),
    );
  }

  buildStrategyFieldsRules(
    legs: readonly StrategyLeg[] = [],
    status?: Status | null,
  ): StrategyFieldRules {
    const { strategyType, strategyInitialDataHelper: initialData } = this;
    const prepared = sortByLegIndex(decorateExpirationType(legs));
    const basis = this.isModify
      ? initialData.reBuildNotReadOnlyFields(strategyType, prepared, status)
      : prepared;
    const choices = StrategyDataFilterHelper.filterOptionsByStrategyType(
      strategyType,
      basis,
      getChainIndex(this.optionChains).groups,
    );
    return buildStrategyRules(
      strategyType,
      basis,
      choices,
      this.isModify ? { initialData, status } : undefined,
    );
  }

  validateStrategy(
    fieldRules: StrategyFieldRules,
    legs: readonly StrategyLeg[],
  ): StrategyLegErrors {
    const prepared = decorateExpirationType(legs);
    const { contracts } = getChainIndex(this.optionChains);
    const validator = this.isModify
      ? new StrategyModifyValidator(
          fieldRules,
          prepared,
          this.strategyType,
          this.strategyInitialDataHelper,
          contracts,
        )
      : new StrategyCreateValidator(fieldRules, prepared, this.strategyType, contracts);
    return validator.validateStrategy();
  }
}
