export { getComparisonData, type RiskLevel, riskLevelArray, riskLevelsLength } from './comparison';
export { PORTFOLIO_CHART_ID, PortfolioBarChart } from './PortfolioBarChart';
