import { id } from './ids.ts';
import { findQuestion, GRADED_TOKENS, QUESTIONS } from './questions.ts';
import { RISK_LEVELS, type RiskLevel } from './riskLevels.ts';

type Status = 'InProgress' | 'Answered' | 'Accepted' | 'Completed';

const FIRST = 2001;
const FIRST_REVIEW = 2501;

/** What a client wrote, or the id of what they chose, by the question's token. */
type Answers = Map<string, string>;

type Completion = {
  portfolioApplicationUuid: string;
  isImaSignable: boolean;
  isImaRequired: boolean;
};

export class Questionnaire {
  readonly uuid: string;
  /** The application or the account that it was made for. */
  readonly owner: string;
  readonly answers: Answers;
  private isAccepted = false;
  private completion?: Completion;

  constructor(uuid: string, owner: string, answers?: Answers) {
    this.uuid = uuid;
    this.owner = owner;
    this.answers = new Map(answers);
  }

  get status(): Status {
    if (this.completion) return 'Completed';
    if (this.isAccepted) return 'Accepted';
    return this.level && this.answers.has('SRI') ? 'Answered' : 'InProgress';
  }

  /** The bolder the answers, the higher. None before all of them are there. */
  get level(): RiskLevel | undefined {
    const ranks = GRADED_TOKENS.map((token) =>
      findQuestion(token)?.questionChoices?.findIndex(
        ({ questionChoiceUuid }) => questionChoiceUuid === this.answers.get(token),
      ),
    );
    if (ranks.some((rank) => rank === undefined || rank < 0)) return undefined;
    const sum = ranks.reduce<number>((total, rank) => total + (rank ?? 0), 0);
    return RISK_LEVELS[Math.floor(sum / ranks.length)];
  }

  get isResponsible() {
    return this.answers.get('SRI') === choiceOf('SRI', 'SRI_YES');
  }

  get isCompleted() {
    return this.completion !== undefined;
  }

  accept() {
    this.isAccepted = true;
  }

  complete(completion: Completion) {
    this.completion ??= completion;
    return this.completion;
  }

  describe() {
    return QUESTIONS.map((question) => {
      const answer = this.answers.get(question.ruleToken);
      if (answer === undefined) return question;
      return question.questionChoices
        ? { ...question, userAnswerValue: answer }
        : { ...question, userAnswer: answer };
    });
  }
}

const choiceOf = (ruleToken: string, choiceToken: string) =>
  findQuestion(ruleToken)?.questionChoices?.find((choice) => choice.choiceToken === choiceToken)
    ?.questionChoiceUuid ?? '';

const CHOSEN = {
  DEPENDENTS: 'DEPENDENTS_NO',
  IS_RETIRED: 'IS_RETIRED_NO',
  INVESTMENT_GOAL: 'INVESTMENT_GOAL_RETIREMENT',
  HOLDINGS: 'HOLDINGS_GIC_BONDS_ET_FS_MUTUAL_FUNDS_STOCKS',
  INVESTMENT_KNOWLEDGE: 'INVESTMENT_KNOWLEDGE_FAIRLY_KNOWLEDGEABLE',
  OBJECTIVES: 'OBJECTIVES_SUBSTANTIAL_ASSET_GROWTH_MODEST_INCOME',
  VOLATILITY: 'VOLATILITY_I_EXPECT_FLUCTUATIONS',
  TIME_HORIZON: 'TIME_HORIZON_ELEVEN_TO_FIFTEEN_YEARS',
  PORTFOLIO_GROWTH: 'PORTFOLIO_GROWTH_PORTFOLIO_D',
  SRI: 'SRI_NO',
  INVESTMENT_RESTRICTIONS: 'INVESTMENT_RESTRICTIONS_NO',
};

/** How clients with a managed account answered when it was opened. The money is the profile's. */
const FORMER_ANSWERS: Answers = new Map([
  ...Object.entries(CHOSEN).map(([token, choice]) => [token, choiceOf(token, choice)] as const),
  ['RETIREMENT_AGE', '65'],
  ['ANNUAL_INCOME', '95000'],
  ['NETWORTH_LIQUID_ASSETS', '62000'],
  ['NETWORTH_FIXED_ASSETS', '480000'],
  ['NETWORTH_LIABILITIES', '310000'],
]);

/** What the client was asked about each managed portfolio, newest last. */
export class Questionnaires {
  private readonly all: Questionnaire[] = [];
  private made = 0;

  private add(owner: string, answers?: Answers) {
    const questionnaire = new Questionnaire(id(FIRST + this.made), owner, answers);
    this.made += 1;
    this.all.push(questionnaire);
    return questionnaire;
  }

  addForApplication = (applicationUuid: string) => this.add(applicationUuid);

  /** For an account that has a portfolio: the unfinished one, or another with the last answers. */
  openForAccount(accountUuid: string) {
    const last = this.all.findLast(({ owner }) => owner === accountUuid);
    if (last && !last.isCompleted) return last;
    return this.add(accountUuid, last?.answers ?? FORMER_ANSWERS);
  }

  find = (uuid: string) => this.all.find((one) => one.uuid === uuid);

  remove(uuid: string) {
    const index = this.all.findIndex((one) => one.uuid === uuid);
    if (index >= 0) this.all.splice(index, 1);
  }

  /** What the answers of a managed account have led to so far. */
  private formerOf(owner: string) {
    const completed = this.all.findLast((one) => one.owner === owner && one.isCompleted);
    return completed ?? new Questionnaire('', owner, FORMER_ANSWERS);
  }

  levelOf = (owner: string) => this.formerOf(owner).level;

  /** Says the same however often it is asked. Another portfolio needs another agreement. */
  complete(questionnaire: Questionnaire) {
    const { level, isResponsible } = this.formerOf(questionnaire.owner);
    const isNew = level !== questionnaire.level || isResponsible !== questionnaire.isResponsible;
    return questionnaire.complete({
      portfolioApplicationUuid: id(FIRST_REVIEW + this.all.indexOf(questionnaire)),
      isImaSignable: isNew,
      isImaRequired: isNew,
    });
  }
}
