export { AnalystRating } from './AnalystRating';
export { BloggerOpinions } from './BloggerOpinions';
export { Fundamentals } from './Fundamentals';
export { HedgeFundActivity } from './HedgeFundActivity';
export { InsiderActivity } from './InsiderActivity';
export { NewsSentiment } from './NewsSentiment';
export { Technicals } from './Technicals';
export { TipranksInvestors } from './TipranksInvestors';
