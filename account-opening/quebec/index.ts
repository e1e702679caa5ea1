export { QuebecResidentScreen } from './QuebecResidentScreen';
export { QuebecRestrictionScreen } from './QuebecRestrictionScreen';
export { useQuebecCheck } from './useQuebecCheck';
