export {
  getComparisonData,
  type RiskLevel,
  type RiskLevels,
  riskLevelArray,
  riskLevelsLength,
} from './comparison';
export { PORTFOLIO_CHART_ID, PortfolioBarChart } from './PortfolioBarChart';
