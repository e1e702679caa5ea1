export { AnnualIncomeScreen } from './AnnualIncomeScreen';
export { NetWorthScreen } from './NetWorthScreen';
