export const portfolioQuestionnaire = {
  whyWeAsk: { title: 'Why do we ask?' },
};
