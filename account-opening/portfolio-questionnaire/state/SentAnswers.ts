import type { QuestionnaireAnswers } from './answers';
import { conflictRuleTokens } from './ruleTokens';

/**
 * Answers that have to go together are kept as soon as they are chosen, but sent by their own
 * screen. Who changes one elsewhere may never pass that screen again.
 */
export class SentAnswers {
  private readonly sent: QuestionnaireAnswers = {};

  constructor(answers: QuestionnaireAnswers) {
    this.add(answers);
  }

  add(answers: QuestionnaireAnswers) {
    for (const token of conflictRuleTokens) {
      if (answers[token] !== undefined) this.sent[token] = answers[token];
    }
  }

  /** What the firm doesn't have yet. */
  getMissing(answers: QuestionnaireAnswers): QuestionnaireAnswers {
    const missing = conflictRuleTokens.filter(
      (token) => answers[token] !== undefined && answers[token] !== this.sent[token],
    );
    return Object.fromEntries(missing.map((token) => [token, answers[token]]));
  }
}
