type Agreement = {
  isImaAvailable?: boolean;
  portfolioApplicationUuid?: string;
  agreementAcknowledgeDate?: string;
};

const isSignable = (agreement?: Agreement) =>
  !!agreement?.isImaAvailable &&
  !!agreement.portfolioApplicationUuid &&
  !agreement.agreementAcknowledgeDate;

/** Whether the agreement of a managed portfolio, or of its review, waits for the client. */
export const isPortfolioImaSignAvailable = (
  portfolio?: Agreement & { portfolioReviewChanges?: Agreement },
) => isSignable(portfolio?.portfolioReviewChanges) || isSignable(portfolio);
